/** What a signed-in boot asks of the service: how many requests, how many in a row, and whether any twice. */
import { when } from 'mobx'
import { appStore } from '../integration'
import { freshStores } from '../integration/testing/freshStores'
import { signIn, startTestApplication } from '../integration/testing/testApplication'
import { startLocalService } from '../local-service/startLocalService'
import { report } from './support/report'

interface Exchange {
  request: string
  /** The longest chain of requests that ends with this one, each sent after the answer to the one before. */
  depth: number
}

/** Long enough that requests sent side by side are all under way before the first answer. */
const LATENCY_MS = 100

const { log } = console
for (const level of ['log', 'warn', 'error'] as const) console[level] = () => {}

let exchanges: Exchange[] = []
let answeredDepth = 0
let underWay = 0
const send = fetch
globalThis.fetch = async (url, init) => {
  const depth = answeredDepth + 1
  exchanges.push({ request: `${url} ${init?.body}`, depth })
  underWay++
  await new Promise(resolve => setTimeout(resolve, LATENCY_MS))
  const reply = await send(url, init)
  answeredDepth = Math.max(answeredDepth, depth)
  underWay--
  return reply
}

const untilQuiet = async () => {
  do await new Promise(resolve => setTimeout(resolve, 3 * LATENCY_MS))
  while (underWay > 0)
}

const measure = async (name: string, boot: () => Promise<unknown>) => {
  await untilQuiet()
  exchanges = []
  answeredDepth = 0
  await boot()
  await when(() => appStore.isReady)
  const untilReady = [...exchanges]
  const inARow = answeredDepth
  await untilQuiet()
  const repeated = exchanges.length - new Set(exchanges.map(({ request }) => request)).size
  log(
    `${name}: ${untilReady.length} requests until ready, ${inARow} of them in a row; ` +
      `${exchanges.length - untilReady.length} more after it`,
  )
  return { name: `Boot ${name}: sent twice`, value: repeated, unit: 'requests', atMost: 0 }
}

const service = await startLocalService({ port: 0 })
const viewer = await startTestApplication(service.url)
await signIn()
const stored = await measure('with a stored session', viewer.restart)
const box = { udid: 'box', macLan: '02:00:5E:10:00:01' }
await startTestApplication(service.url, box)
const silent = await measure('with a silent sign-in', () => startTestApplication(service.url, box))
freshStores()
await service.close()
console.log = log
report(stored)
report(silent)
