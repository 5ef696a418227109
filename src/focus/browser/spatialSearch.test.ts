/*
 * Checks the focus search against small plans drawn as text. Each case turns its plan into named
 * rectangles, takes the one called `from` as the source and passes the others to `findNext`, in
 * the order in which reading the plan first meets them. Only the name of the result is compared.
 */
import { describe, expect, it } from 'vitest'
import type { FocusDirection } from '../port/FocusPort'
import { findNext } from './spatialSearch'

/** Letters on a plan are elements, each ten units wide and high for every character that it covers. */
const readPlan = (plan: string) => {
  const elements = new Map<
    string,
    { name: string; rect: { left: number; top: number; right: number; bottom: number } }
  >()
  for (const [row, line] of plan.trim().split('\n').entries()) {
    // Trimming drops the indentation, so an empty cell at the start of a row has to be a dot, or
    // the row shifts left.
    for (const [column, name] of [...line.trim()].entries()) {
      if (name === '.') continue
      // A name met again widens its rectangle. The zeros only let the first maximum win: `bb` in
      // columns 3 and 4 grows from 30–39 to 30–49.
      const rect = elements.get(name)?.rect ?? { left: column * 10, top: row * 10, right: 0, bottom: 0 }
      rect.right = Math.max(rect.right, column * 10 + 9)
      rect.bottom = row * 10 + 9
      rect.left = Math.min(rect.left, column * 10)
      elements.set(name, { name, rect })
    }
  }
  return elements
}

const grid = `
  a.b.c
  .....
  d.e.f
  .....
  g.h.i`

/**
 * From `a`, Down meets `d` 11 units ahead but aside, and `e` 31 ahead in its column. As 31 isn't
 * less than the 20 units to the far edge of `d`, `e` gets no precedence, and `d` wins by distance,
 * 7198 to 13118.
 */
const page = `
  mmmmmmmmmm
  ..........
  aa.bb.cc..
  ..........
  .......ddd
  ..........
  eeeeeee...`

const wideList = `
  a.........
  ..........
  llllllllll
  ..........
  b.........`

const menuAndList = `
  m....xxxxx
  n....xxxxx
  o....yyyyy
  ..........
  p....zzzzz`

describe('findNext', () => {
  it.each<{ plan: string; from: string; arrow: string; to: string | undefined; why: string }>([
    { plan: grid, from: 'e', arrow: 'Right', to: 'f', why: 'the next in the row' },
    { plan: grid, from: 'e', arrow: 'Up', to: 'b', why: 'the next in the column' },
    { plan: grid, from: 'c', arrow: 'Right', to: undefined, why: 'nothing lies there' },
    { plan: grid, from: 'g', arrow: 'Right', to: 'h', why: 'the near one before the far one' },
    { plan: page, from: 'm', arrow: 'Down', to: 'b', why: 'of three below, the one under its middle' },
    { plan: page, from: 'a', arrow: 'Down', to: 'd', why: 'no leap over a row that lies aside' },
    { plan: page, from: 'd', arrow: 'Down', to: 'e', why: 'aside when nothing lies straight ahead' },
    { plan: page, from: 'd', arrow: 'Up', to: 'c', why: 'straight ahead' },
    { plan: page, from: 'c', arrow: 'Right', to: 'd', why: 'aside when nothing lies in the row' },
    { plan: wideList, from: 'b', arrow: 'Up', to: 'l', why: 'no leap over a list that is much wider' },
    { plan: menuAndList, from: 'n', arrow: 'Right', to: 'x', why: 'into the part beside it' },
    { plan: menuAndList, from: 'y', arrow: 'Left', to: 'o', why: 'back to the entry beside it' },
    { plan: menuAndList, from: 'x', arrow: 'Down', to: 'y', why: 'the column and not the menu' },
  ])('leads from $from $arrow to $to: $why', ({ plan, from, arrow, to }) => {
    const elements = readPlan(plan)
    const start = elements.get(from)
    const others = [...elements.values()].filter(element => element !== start)
    // The cast hides a misspelt arrow from the compiler: it must complete a `FocusDirection`.
    expect(start && findNext(start.rect, `nextFocus${arrow}` as FocusDirection, others)?.name).toBe(to)
  })
})
