/*
 * Runs `LostPictures` against a fake network and a fake clock, so that an hour of pauses passes at
 * once. Each test registers its pictures as waiting, changes which of them exist, moves the clock
 * and then checks what was shown or how often the network was asked.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { LostPictures } from './LostPictures'

const MINUTE_MS = 60_000

/** A page of pictures that have failed, and the network's answers from then on. */
const losePage = (uris: string[]) => {
  // Read at each call of `load`, so a picture added later is found by the next try.
  const existing = new Set<string>()
  const load = vi.fn(async (uri: string) => existing.has(uri))
  const lost = new LostPictures(load)
  const shown: string[] = []
  const leave = uris.map(uri => lost.wait(uri, () => shown.push(uri)))
  return { existing, load, lost, shown, leave }
}

const page = Array.from({ length: 30 }, (_, index) => `poster ${index}`)

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

describe('pictures that got lost on the way', () => {
  it('are all there soon after a gap, and after an hour without any in a few minutes', async () => {
    const { existing, load, shown } = losePage(page)
    await vi.advanceTimersByTimeAsync(60 * MINUTE_MS)
    // One for the whole page, about every two minutes.
    expect(load.mock.calls.length).toBeLessThan(60)
    expect(shown).toEqual([])

    for (const uri of page) existing.add(uri)
    // The longest pause is two minutes, so a try falls within three, and its success asks for all
    // the others.
    await vi.advanceTimersByTimeAsync(3 * MINUTE_MS)
    // Sorted, because the picture whose try succeeded is shown before the rest.
    expect(shown.sort()).toEqual(page.toSorted())
  })

  it('are there at once when the network is back', async () => {
    const { existing, lost, shown } = losePage(page)
    for (const uri of page) existing.add(uri)
    lost.look()
    // No time passes, but the pending answers of `load` are handled.
    await vi.advanceTimersByTimeAsync(0)
    expect(shown).toHaveLength(page.length)
  })

  it('come although others beside them don’t exist', async () => {
    const { existing, shown } = losePage(['missing', 'also missing', 'poster'])
    existing.add('poster')
    // The least tried comes first, so the third try reaches the poster.
    await vi.advanceTimersByTimeAsync(MINUTE_MS)
    expect(shown).toEqual(['poster'])
  })
})

it('doesn’t ask again and again for a picture that doesn’t exist, nor for one that has left the screen', async () => {
  const { load, lost, leave } = losePage(['missing'])
  await vi.advanceTimersByTimeAsync(60 * MINUTE_MS)
  const tries = load.mock.calls.length
  expect(tries).toBeLessThan(10)
  // The entry keeps its count of six tries, so waiting anew plans nothing.
  lost.wait('missing', () => {})
  await vi.advanceTimersByTimeAsync(60 * MINUTE_MS)
  expect(load).toHaveBeenCalledTimes(tries)

  for (const stop of leave) stop()
  const other = losePage(['poster'])
  // Without a view that waits, even `look` finds nothing to ask for.
  for (const stop of other.leave) stop()
  other.lost.look()
  await vi.advanceTimersByTimeAsync(60 * MINUTE_MS)
  expect(other.load).not.toHaveBeenCalled()
})
