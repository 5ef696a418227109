import { PARTNER_ID, startPlayerSite } from '../browser-tests/player/startPlayerSite'
import type { Account } from './pages/startStream'

/** The time from `loadMedia` to the first frame beside Shaka alone, and the heap that many loads leave behind. */
const PAGES = 7
const ZAPS_PER_PAGE = 8
/** A viewer sees a channel for a moment before the next zap. */
const WATCH_MS = 300
const WARM_UP_LOADS = 50
const LOADS = 300
const AIM = 'Aim: at most 1.3 times the bare time plus the service call, and at most 2 MB.'

const site = await startPlayerSite('bench/pages/startStream.ts')
const account: Account = { partnerId: PARTNER_ID, zs: await site.signIn(), options: site.setupOptions }
const { channel, nextChannel } = site.assets

const median = (values: number[]): number => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

const open = async (kind: 'layer' | 'bare') => {
  const page = await site.browser.newPage({ viewport: { width: 1280, height: 720 } })
  await page.goto(site.url)
  await page.evaluate(
    async ({ kind, account }) => {
      globalThis.zap = await setUp[kind](account)
    },
    { kind, account },
  )
  const zapTo = (count: number) => page.evaluate(id => zap(id), count % 2 ? nextChannel.id : channel.id)
  return { page, zapTo }
}

const measureStarts = async (): Promise<void> => {
  const times: { kind: string; isFirst: boolean; frameMs: number; serviceMs?: number }[] = []
  // In turns, so that both meet the same load of the machine.
  for (let round = 0; round < PAGES; round += 1) {
    for (const kind of ['bare', 'layer'] as const) {
      const { page, zapTo } = await open(kind)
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
    console.log(
      `${isFirst ? 'first load' : 'zap       '}  ${layer.toFixed(0)} ms;`,
      `bare ${bare.toFixed(0)} ms, service call ${service.toFixed(0)} ms:`,
      `${((layer - service) / bare).toFixed(2)} times the bare time`,
    )
  }
}

const measureHeap = async (): Promise<void> => {
  const { page, zapTo } = await open('layer')
  const session = await page.context().newCDPSession(page)
  const readHeapAfter = async (loads: number): Promise<number> => {
    for (let count = 0; count < loads; count += 1) await zapTo(count)
    await session.send('HeapProfiler.collectGarbage')
    return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
  }
  const before = await readHeapAfter(WARM_UP_LOADS)
  const after = await readHeapAfter(LOADS)
  console.log(`${LOADS} loads add ${(after - before).toFixed(2)} MB to a heap of ${before.toFixed(1)} MB`)
}

try {
  await measureStarts()
  await measureHeap()
  console.log(AIM)
} finally {
  await site.close()
}
