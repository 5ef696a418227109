import type { Page } from 'playwright-core'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'

/** What the viewers of a channel ask the operator's service when its streams fail, and how a short failure ends. */

const VIEWERS = 4
/** Until the picture has run long enough to count as sound. */
const SOUND_MS = 11_000
const FIRST_MS = 6000
/** The application's other tasks go on meanwhile. */
const PLAYER_CALL = /\/api_v3\/service\/(asset|bookmark)\//
const STREAMS_FAIL = { action: 'media/*', status: 503 }

const waitForBreak = (page: Page) => page.waitForFunction(() => !lumo.store.player.isPlaying)
const waitForPicture = (page: Page) =>
  page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)

const box = await startSlowBox()
try {
  const pages: Page[] = []
  while (pages.length < VIEWERS) pages.push(await box.openHome(await box.newDevice()))
  const [first] = pages as [Page]

  await first.waitForTimeout(SOUND_MS)
  const endHiccup = box.service.addFault(STREAMS_FAIL)
  await waitForBreak(first)
  endHiccup()
  const brokenAt = performance.now()
  await waitForPicture(first)
  report({ name: 'Streams fail: back from a hiccup', value: performance.now() - brokenAt, unit: 'ms', atMost: 1000 })

  await Promise.all(pages.map(waitForPicture))
  await first.waitForTimeout(SOUND_MS)
  box.service.addFault(STREAMS_FAIL)
  /** For each viewer, milliseconds from the end of the picture to each call. */
  const calls = await Promise.all(
    pages.map(async page => {
      await waitForBreak(page)
      const start = performance.now()
      const times: number[] = []
      page.on('request', request => PLAYER_CALL.test(request.url()) && times.push(performance.now() - start))
      await page.waitForTimeout(FIRST_MS)
      return times.filter(time => time <= FIRST_MS)
    }),
  )
  for (const times of calls) console.log(times.map(time => `${(time / 1000).toFixed(1)} s`).join(', '))
  const firstCalls = calls.map(([time = FIRST_MS]) => time)
  const spread = Math.max(...firstCalls) - Math.min(...firstCalls)
  report({
    name: 'Streams fail: calls in the first 6 s',
    value: Math.max(...calls.map(times => times.length)),
    unit: 'per viewer',
    atMost: 4,
  })
  report({ name: `Streams fail: first calls of ${VIEWERS} viewers`, value: spread, unit: 'ms apart', atLeast: 200 })
} finally {
  await box.close()
}
