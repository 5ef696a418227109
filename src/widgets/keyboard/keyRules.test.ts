/*
 * Checks the keyboard's rules on small hand-made rows: where the arrows lead, which key is the
 * centre, where accents appear, and how text is finished or shortened. The rows come from
 * buildKeyRows itself, so the default grid has seven of them: four of characters, then domains,
 * switches and navigation. Cases name keys by their text, which therefore has to be unique within
 * a grid.
 */
import { describe, expect, it } from 'vitest'
import { finishEmail, isFinishSequence, removeLastCharacter } from './editText'
import { getFocusTargets, indexKeysByLocation } from './keyFocus'
import { buildKeyRows, findCenterKey, findVariant } from './keyRows'

/**
 * Spreading false adds nothing, so letters other than e and x carry their text alone.
 */
const toRow = (letters: string) =>
  [...letters].map(text => ({
    text,
    ...(text === 'e' && { diacritics: ['é', 'è', 'ê'] }),
    ...(text === 'x' && { nextFocusUp: true }),
  }))

const build = (letterRows = ['1234', 'qwer', 'asdf', 'zxcv'], topDomains = ['.com', '@a.example']) =>
  buildKeyRows({
    characterRows: letterRows.map(toRow),
    topDomains,
    titles: { language: 'English', specialChars: '!#%', prev: 'Back', next: 'Next' },
  })

describe('the arrows', () => {
  const rows = build()
  const buttonsRefsByIndex = indexKeysByLocation(rows, '0')

  it.each([
    { from: 'q', arrow: 'Left', to: 'r' },
    { from: 'r', arrow: 'Right', to: 'q' },
    { from: 'w', arrow: 'Right', to: undefined },
    { from: '3', arrow: 'Up', to: 'Next' },
    { from: '3', arrow: 'Up', nextDisabled: true, to: 'Back' },
    { from: 'Next', arrow: 'Down', to: '1' },
    { from: 'Next', arrow: 'Right', to: 'Back' },
    { from: 'Back', arrow: 'Left', to: 'Next' },
    { from: 'Back', arrow: 'Left', nextDisabled: true, to: 'Back' },
    { from: 'English', arrow: 'Down', to: 'Next' },
    { from: 'English', arrow: 'Down', nextDisabled: true, to: undefined },
    { from: 'x', arrow: 'Up', to: '@a.example' },
    { from: 'x', arrow: 'Right', to: 'Back' },
  ] as const)('lead $arrow from $from to $to (Next disabled: $nextDisabled)', ({ from, arrow, to, ...state }) => {
    const grid = {
      rows,
      prefix: '0',
      buttonsRefsByIndex,
      lastPressedLocation: 'btn0[4][1]',
      nextDisabled: false,
      ...state,
    }
    const [targets] = rows.flatMap((row, rowIndex) =>
      row.flatMap((key, index) => (key.text === from ? [getFocusTargets(grid, key, rowIndex, index)] : [])),
    )
    // Without this check, a misspelt key would pass the cases that expect undefined.
    expect(targets).toBeDefined()
    expect(rows.flat().find(({ id }) => id === targets?.[`nextFocus${arrow}`]?.id)?.text).toBe(to)
  })
})

// Seven rows give row floor(7 / 2) - 2 = 1 and, with four keys, column 4 / 2 - 1 = 1, which is w.
// With nothing loaded three rows remain, and the row index is -1.
it.each([
  { layout: 'four rows', rows: build(), center: 'w' },
  { layout: 'no domains, whose row still counts', rows: build(undefined, []), center: 'w' },
  { layout: 'nothing loaded', rows: build([], []), center: undefined },
])('has its centre at $center with $layout', ({ rows, center }) => {
  expect(findCenterKey(rows)?.text).toBe(center)
})

it.each([
  { letters: 'ewqr', top: 'éèê4' },
  { letters: 'qwer', top: '1êéè' },
  { letters: 'qwre', top: '1êèé' },
])('puts the accents of $letters above their key, to its right, and then to its left', ({ letters, top }) => {
  const rows = build(['1234', letters, 'asdf', 'zxcv'])
  // In qwer the e is in column 2: columns 2 and 3 take é and è, column 1 takes variant 3 - 1 = 2,
  // ê, and column 0 asks for a fourth, so the 1 stays.
  const shown = rows.map((row, rowIndex) =>
    row.map((key, index) => findVariant(rows, rowIndex, index, ['é', 'è', 'ê']) ?? key.text).join(''),
  )
  expect(shown.slice(0, 4)).toEqual([top, letters, 'asdf', 'zxcv'])
})

it.each([
  { value: 'alex', key: '@a.example', email: 'alex@a.example' },
  { value: 'alex@b@c', key: '@a.example', email: 'alex@a.example' },
  { value: 'alex@b', key: '.com', email: 'alex@b.com' },
])('finishes $value with $key', ({ value, key, email }) => {
  expect(isFinishSequence(key)).toBe(true)
  expect(finishEmail(value, key)).toBe(email)
})

// The emoji takes two UTF-16 units; cutting off a single unit would leave half of it.
it('deletes whole characters', () => {
  expect(['', 'ab', 'a😀'].map(removeLastCharacter)).toEqual(['', 'a', 'a'])
})
