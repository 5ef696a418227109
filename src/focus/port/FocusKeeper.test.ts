/*
 * Drives the keeper with fake views and a frame queue advanced by hand. Time passes only in
 * `runFrames`. Each test starts with one request made for `wanted` and the focus on `menu` still
 * unreported.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { FocusKeeper } from './FocusKeeper'
import type { FocusHostView, FocusRules } from './FocusPort'

const createView = () => ({ requestTVFocus: vi.fn() }) as unknown as FocusHostView & { requestTVFocus: () => void }

let frames: (() => void)[]
const runFrames = (count: number) => {
  // `splice(0)` empties the queue first, so a frame that a callback requests waits for the next
  // round.
  for (let frame = 0; frame < count; frame++) for (const run of frames.splice(0)) run()
}

const [wanted, menu] = [createView(), createView()]
const rules = { onFocusLost: vi.fn(), onFocusRefused: vi.fn() }
let keeper: FocusKeeper
const focused: string[] = []

beforeEach(() => {
  vi.clearAllMocks()
  frames = []
  focused.length = 0
  vi.stubGlobal('requestAnimationFrame', (run: () => void) => frames.push(run))
  keeper = new FocusKeeper()
  keeper.connect(rules as unknown as FocusRules)
  for (const view of [wanted, menu]) keeper.add(view)
  keeper.request(wanted)
  keeper.onFocus(menu, () => focused.push('menu'))
})

it('asks again until the view has the focus, and keeps quiet about what the platform chose meanwhile', () => {
  runFrames(3)
  // One request from the setup and one per frame: 1 + 3 = 4.
  expect(wanted.requestTVFocus).toHaveBeenCalledTimes(4)
  keeper.onBlur(menu)
  keeper.onFocus(wanted, () => focused.push('wanted'))
  runFrames(3)
  expect(wanted.requestTVFocus).toHaveBeenCalledTimes(4)
  expect(focused).toEqual(['wanted'])
})

it('leaves the focus where it is when a key comes first', () => {
  keeper.release()
  runFrames(1)
  expect(wanted.requestTVFocus).toHaveBeenCalledTimes(1)
  expect(focused).toEqual(['menu'])
})

it('accepts the choice of a platform that keeps refusing', () => {
  // The 20th frame reports the refusal, then `menu`, and queues no other.
  runFrames(100)
  expect(rules.onFocusRefused).toHaveBeenCalledTimes(1)
  expect(focused).toEqual(['menu'])
  expect(frames).toEqual([])
})

it('asks for a successor when the wanted view goes', () => {
  keeper.remove(wanted)
  // `menu` holds the focus unreported, so requesting it reports it at once, without another focus
  // event.
  rules.onFocusLost.mockImplementationOnce(() => keeper.request(menu))
  runFrames(1)
  expect(focused).toEqual(['menu'])
})
