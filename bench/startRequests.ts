import { setTimeout as pause } from 'node:timers/promises'
import { shiftDate } from '../scripts/testClock'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'

/**
 * What the operator's service is asked: at the start of a signed-in television until its home page rests, on the next
 * day, when its session has ended and much of what it has stored is too old, and in an outage.
 */

/** A home line's. Requests that are sent side by side then overlap on any machine. */
const LATENCY_MS = 60
/** Of a service that has too much to do. */
const SLOW_MS = 4500
const REST_MS = 8000
/** A minute after the boot come tasks that don't belong to the start. */
const START_MS = 50_000
const DAY_S = 86_400
/** As many as an operator has. Each list of them comes in pages. */
const CHANNELS = 300

const box = await startSlowBox({ channelCount: CHANNELS })
const readRequests = () =>
  box.service.requests.map(({ action }) => action).filter(action => !/^(pictures|media)\b/.test(action))

const untilRest = async (restMs = REST_MS) => {
  for (let count = -1; count !== readRequests().length; await pause(restMs)) count = readRequests().length
}

const printCounts = (requests: string[]) => {
  const counts = new Map<string, number>()
  for (const action of requests) counts.set(action, (counts.get(action) ?? 0) + 1)
  const byCount = [...counts].sort(([, a], [, b]) => b - a)
  console.log(byCount.map(([action, count]) => `${count} × ${action}`).join(', '))
}

try {
  const device = await box.newDevice()
  const firstUse = await box.openHome(device)
  const address = firstUse.url()
  await untilRest()
  await firstUse.close()
  await pause(1000)

  const start = async (delayMs: number) => {
    const before = readRequests().length
    const startedAt = Date.now()
    const endDelay = box.service.addFault({ delayMs })
    const page = await device.newPage()
    await page.goto(address)
    await page.waitForFunction(() => document.querySelector('video')?.currentTime, undefined, { timeout: 120_000 })
    await Promise.race([untilRest(REST_MS + delayMs), pause(startedAt + START_MS - Date.now())])
    endDelay()
    const requests = readRequests().slice(before)
    printCounts(requests)
    return { page, count: requests.length }
  }

  box.service.shiftClock(DAY_S)
  await device.addInitScript(shiftDate(DAY_S))
  const nextDay = await start(LATENCY_MS)
  await nextDay.page.close()
  await pause(1000)
  const slow = await start(SLOW_MS)
  await slow.page.close()
  await pause(1000)
  const { page, count } = await start(LATENCY_MS)
  report({ name: 'Start: requests to the service', value: count, unit: 'requests', atMost: 50 })
  report({ name: 'Start on the next day: requests', value: nextDay.count, unit: 'requests', atMost: 80 })
  report({ name: 'Slow service: more requests', value: slow.count - count, unit: 'requests', atMost: 4 })

  box.service.addFault({ status: 502 })
  await page.evaluate(() => void lumo.appStore.reloadCategoryTree())
  await page.getByTestId('errorModal').waitFor()
  await pause(REST_MS)
  const before = readRequests().length
  await pause(60_000)
  const inOutage = readRequests().slice(before)
  printCounts(inOutage)
  // What comes up for the first time, such as a bookmark, is sent and fails. Only the look is repeated.
  const others = inOutage.filter(action => action !== 'system/ping')
  report({
    name: 'Outage: repeated besides the looks',
    value: others.length - new Set(others).size,
    unit: 'requests',
    atMost: 0,
  })
} finally {
  await box.close()
}
