/*
 * Compares loading a channel through the player layer with loading it in a bare player, then
 * checks how much heap the layer keeps. Both measurements open their pages with `open`, whose
 * `zapTo` alternates between two channels. Starts are measured first and the heap afterwards, so
 * the hundreds of loads don't disturb the timings.
 */
import { PARTNER_ID, startPlayerSite } from '../browser-tests/player/startPlayerSite'
import type { Account } from './pages/startStream'
import { buildPage } from './support/build'
import { report } from './support/report'
import { median } from './support/timing'

/** The time from `loadMedia` to the first frame beside Shaka alone, and the heap that many loads leave behind. */
const PAGES = 5
const ZAPS_PER_PAGE = 4
/** A viewer sees a channel for a moment before the next zap. */
const WATCH_MS = 300
const WARM_UP_LOADS = 50
const LOADS = 300

const site = await startPlayerSite('startStream.ts', buildPage)
const account: Account = { partnerId: PARTNER_ID, zs: await site.signIn(), options: site.setupOptions }
const { channel, nextChannel } = site.assets

const open = async (kind: 'layer' | 'bare') => {
  const page = await site.browser.newPage({ viewport: { width: 1280, height: 720 } })
  await page.goto(site.url)
  await page.evaluate(
    async ({ kind, account }) => {
      // Runs inside the page, so `kind` and `account` have to be passed as arguments; closures
      // don't reach it.
      globalThis.zap = await setUp[kind](account)
    },
    { kind, account },
  )
  // Even counts load `channel` and odd ones `nextChannel`, so consecutive counts always change the
  // channel.
  const zapTo = (count: number) => page.evaluate(id => zap(id), count % 2 ? nextChannel.id : channel.id)
  return { page, zapTo }
}

const measureStarts = async (): Promise<void> => {
  const times: { kind: string; isFirst: boolean; frameMs: number; serviceMs?: number }[] = []
  // In turns, so that both meet the same load of the machine.
  for (let round = 0; round < PAGES; round += 1) {
    for (const kind of ['bare', 'layer'] as const) {
      const { page, zapTo } = await open(kind)
      // Count 0 is the first load and 1 to 4 are zaps. Five pages thus give 5 first loads and 20
      // zaps for each kind.
      for (let count = 0; count <= ZAPS_PER_PAGE; count += 1) {
        await page.waitForTimeout(WATCH_MS)
        times.push({ kind, isFirst: count === 0, ...(await zapTo(count)) })
      }
      await page.close()
    }
  }

  for (const isFirst of [true, false]) {
    const select = (kind: string) => times.filter(time => time.kind === kind && time.isFirst === isFirst)
    const bare = median(select('bare').map(({ frameMs }) => frameMs))
    const service = median(select('bare').map(({ serviceMs = 0 }) => serviceMs))
    const layer = median(select('layer').map(({ frameMs }) => frameMs))
    // The service's time is taken from the bare runs. With a layer median of 500 ms, a service
    // median of 100 and a bare one of 320, 400 is compared with 320, a ratio of 1.25.
    const name = `Player layer: ${isFirst ? 'first load' : 'zap'}, less the service call`
    report({ name, value: layer - service, unit: 'ms', floor: bare, timesFloor: 1.3 })
  }
}

const measureHeap = async (): Promise<void> => {
  const { page, zapTo } = await open('layer')
  const session = await page.context().newCDPSession(page)
  const readHeapAfter = async (loads: number): Promise<number> => {
    for (let count = 0; count < loads; count += 1) await zapTo(count)
    // Without a collection first, garbage not yet freed would count as heap that the loads keep.
    await session.send('HeapProfiler.collectGarbage')
    return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
  }
  // What the first loads set up once belongs to the baseline. These 50 end on an odd count, so the
  // next series, from 0 again, still begins with a change of channel.
  const before = await readHeapAfter(WARM_UP_LOADS)
  const after = await readHeapAfter(LOADS)
  report({ name: `Player layer: heap added by ${LOADS} loads`, value: after - before, unit: 'MB', atMost: 2 })
}

try {
  await measureStarts()
  await measureHeap()
} finally {
  await site.close()
}
