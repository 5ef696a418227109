import { setTimeout as pause } from 'node:timers/promises'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'

/** What the operator's service is asked when a signed-in television is switched on, until its home page rests. */

/** A home line's. Requests that are sent side by side then overlap on any machine. */
const LATENCY_MS = 60
const REST_MS = 8000

const box = await startSlowBox()
const readRequests = () => box.service.requests.filter(({ action }) => !/^(pictures|media)\b/.test(action))

const untilRest = async () => {
  for (let count = -1; count !== readRequests().length; await pause(REST_MS)) count = readRequests().length
}

try {
  const device = await box.newDevice()
  const firstUse = await box.openHome(device)
  const address = firstUse.url()
  await untilRest()
  await firstUse.close()
  await pause(1000)

  const before = readRequests().length
  box.service.addFault({ delayMs: LATENCY_MS })
  const page = await device.newPage()
  await page.goto(address)
  await page.waitForFunction(() => document.querySelector('video')?.currentTime)
  await untilRest()

  const requests = readRequests().slice(before)
  const counts = new Map<string, number>()
  for (const { action } of requests) counts.set(action, (counts.get(action) ?? 0) + 1)
  const byCount = [...counts].sort(([, a], [, b]) => b - a)
  console.log(byCount.map(([action, count]) => `${count} × ${action}`).join(', '))
  report({ name: 'Start: requests to the service', value: requests.length, unit: 'requests', atMost: 50 })
} finally {
  await box.close()
}
