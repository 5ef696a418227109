/**
 * One field of one record in the replies of a signed-in start is left out, null or of another type. Does it cost more
 * than its own item? `--only=asset/list` takes some fields.
 */
import { setTimeout as pause } from 'node:timers/promises'
import { noop } from 'rxjs'
import { stores } from '../integration/container'
import { createMemoryStorage } from '../integration/foundation/cache/KeyValueStorage'
import { film, programme, series } from '../integration/testing/demoTitles'
import { describeEvening } from '../integration/testing/describeEvening'
import { HARMS, type Harm, type ReplyField, spoilReplies } from '../integration/testing/spoiltReplies'
import { signIn, startTestApplication } from '../integration/testing/testApplication'
import { startLocalService } from '../local-service/startLocalService'
import { report } from './support/report'

/** Spoilt at once. Where that costs too much, halves of them tell which it was. */
const GROUP = 48
/** The same place of each reply is spoilt, and a record stands in rails, in search and in the guide. */
const OWN_LINES = 20
const LONGEST_START_MS = 15_000

const only = new RegExp(process.argv.find(arg => arg.startsWith('--only='))?.slice(7) ?? '')
const { log } = console
for (const level of ['log', 'info', 'warn', 'error'] as const) console[level] = noop
process.on('unhandledRejection', noop)

const service = await startLocalService({ port: 0 })
const replies = spoilReplies()
const signedIn = createMemoryStorage()
await startTestApplication(service.url, { storage: signedIn })
await signIn()
const titles = [film('The Glass Harbour'), film('The Floor Below'), series('The Ferry'), programme('past')]

/** A start that fails waits for the viewer to try again. What it has stored isn't there at the next. */
const start = async () => {
  const storage = createMemoryStorage()
  for (const key of signedIn.getAllKeys()) storage.setItem(key, signedIn.getItem(key) ?? '')
  let isOver = false
  const end = () => {
    isOver = true
  }
  startTestApplication(service.url, { storage }).then(end, end)
  const hasFailed = () =>
    [...(stores.errorStore.apiError?.values() ?? [])].some(({ moduleName }) => moduleName === 'AppStore')
  for (const from = Date.now(); !isOver && !hasFailed() && Date.now() - from < LONGEST_START_MS; ) await pause(5)
  return isOver && stores.appStore.isReady
}

const look = async () => {
  const lines = (await start()) ? await describeEvening(titles) : ['no start']
  stores.errorStore.clearAllApiError()
  stores.appStore.rootStore?.dispose()
  return lines
}

const before = [await look(), await look(), await look()]
const usual = new Set(before.flat())
const lasting = [...usual].filter(line => before.every(lines => lines.includes(line)))
// A reply without its type or its list is a failed call, and no careless record.
const fields = [...replies.known.values()].filter(
  ({ action, path }) => !/^result,(objects|objectType)$/.test(path.join()) && only.test(`${action} ${path.join('.')}`),
)
log(`${fields.length} fields; a start shows ${lasting.length} things`)

const findLoss = async (spoilt: ReplyField[], harm: Harm) => {
  replies.spoil(spoilt, harm)
  const lines = await look()
  replies.spoil([])
  const lost = lasting.filter(line => !lines.includes(line))
  const isEmpty = lines.find(line => /\b(no|empty|undefined|NaN)\b/.test(line) && !usual.has(line))
  return isEmpty ?? (lost.length > OWN_LINES ? `${lost.length} things, such as “${lost[0]}”` : undefined)
}

let found = 0
const search = async (spoilt: ReplyField[], harm: Harm): Promise<void> => {
  const loss = await findLoss(spoilt, harm)
  if (!loss) return
  const [field] = spoilt
  if (spoilt.length === 1 && field) {
    found++
    log(`${field.action} ${field.path.join('.')} ${harm}: ${loss}`)
    return
  }
  const half = Math.ceil(spoilt.length / 2)
  await search(spoilt.slice(0, half), harm)
  await search(spoilt.slice(half), harm)
}

// Fields of the same depth together: a spoilt record would hide what is in it.
fields.sort((one, other) => one.path.length - other.path.length)
for (const harm of HARMS)
  for (let index = 0; index < fields.length; index += GROUP) await search(fields.slice(index, index + GROUP), harm)
console.log = log
report({ name: 'Spoilt fields that cost more than their item', value: found, unit: 'fields', hasAim: false })
process.exit()
