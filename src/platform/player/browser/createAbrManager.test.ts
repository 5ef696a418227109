// @vitest-environment jsdom
import shaka from 'shaka-player/dist/shaka-player.dash-es2021'
import { expect, it } from 'vitest'
import { INITIAL_BANDWIDTH } from '../PlayerEngine'
import { createAbrManager } from './createAbrManager'
import { SHAKA_CONFIGURATION } from './shakaConfiguration'

const setUp = () => {
  shaka.polyfill.installAll()
  const player = new shaka.Player()
  player.configure(SHAKA_CONFIGURATION)
  const manager = createAbrManager(shaka)
  manager.configure(player.getConfiguration().abr)
  /** Each download waits `waitMs` for its first byte. */
  return (count: number, bytes: number, waitMs: number, transferMs: number) => {
    const request = { packetNumber: 1, timeToFirstByte: waitMs } as shaka.extern.Request
    for (let n = 0; n < count; n++) manager.segmentDownloaded(waitMs + transferMs, bytes, false, request)
    return manager.getBandwidthEstimate() / 1e6
  }
}

it('takes a network for slow only after large downloads, and for fast after any', () => {
  const download = setUp()
  // Short segments on a busy page.
  expect(download(20, 30_000, 50, 60)).toBe(INITIAL_BANDWIDTH / 1e6)
  expect(download(10, 250_000, 200, 2000)).toBeCloseTo(1)
  expect(download(20, 30_000, 200, 300)).toBeCloseTo(1)
  // The network has recovered, and the lowest rendition has only short segments.
  expect(download(200, 30_000, 200, 20)).toBeGreaterThan(4)
})
