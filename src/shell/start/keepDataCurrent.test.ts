import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { appStateStore } from '@/stores/appStateStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { lookStore } from '@/stores/lookStore'
import { lostPictures } from '@/ui/images/LostPictures'
import { keepDataCurrent } from './keepDataCurrent'

const HOUR_MS = 3_600_000
let stop: () => void

beforeEach(() => {
  vi.useFakeTimers()
  connectivityStore.setIsConnectedToNetwork(true)
  stop = keepDataCurrent()
})
afterEach(() => {
  stop()
  vi.useRealTimers()
})

const countLooks = async (run: () => unknown) => {
  const { count } = lookStore
  await run()
  return lookStore.count - count
}

it('looks about hourly while somebody is there, and when the viewer comes back', async () => {
  const passDay = async () => {
    for (let hour = 0; hour < 24; hour++) {
      lookStore.notePress()
      await vi.advanceTimersByTimeAsync(HOUR_MS)
    }
  }
  const looks = await countLooks(passDay)
  expect(looks).toBeGreaterThanOrEqual(18)
  expect(looks).toBeLessThanOrEqual(30)

  appStateStore.setAppState('background')
  expect(await countLooks(passDay)).toBe(0)
  expect(await countLooks(() => appStateStore.setAppState('active'))).toBe(1)
})

it('spreads the looks after a cut over a minute: all boxes of a region get their network back together', async () => {
  lookStore.notePress()
  await vi.advanceTimersByTimeAsync(10)
  const secondsUntilLook = async () => {
    connectivityStore.setIsConnectedToNetwork(false)
    connectivityStore.setIsConnectedToNetwork(true)
    for (let seconds = 0; ; seconds++)
      if (seconds > 60 || (await countLooks(() => vi.advanceTimersByTimeAsync(1000)))) return seconds
  }
  const waits: number[] = []
  while (waits.length < 20) waits.push(await secondsUntilLook())
  expect(Math.max(...waits)).toBeLessThanOrEqual(60)
  expect(new Set(waits).size).toBeGreaterThan(5)
})

it('has the pictures that are missing on the screen come at once after a cut', async () => {
  lookStore.notePress()
  await vi.advanceTimersByTimeAsync(10)
  connectivityStore.setIsConnectedToNetwork(false)
  const askForAll = vi.spyOn(lostPictures, 'look')
  connectivityStore.setIsConnectedToNetwork(true)
  expect(askForAll).toHaveBeenCalledOnce()
})

it('leaves a television alone that nobody touches, until the next key', async () => {
  const press = async () => {
    lookStore.notePress()
    await vi.advanceTimersByTimeAsync(10)
  }
  await press()
  expect(await countLooks(() => vi.advanceTimersByTimeAsync(24 * HOUR_MS))).toBeLessThanOrEqual(1)
  expect(await countLooks(press)).toBe(1)
  expect(await countLooks(press)).toBe(0)
})
