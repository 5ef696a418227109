import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'
import { autorun } from 'mobx'
import { assetToProgram } from '../integration/catalogue/assets/assetToProgram'
import { creatorEntityStore } from '../integration/catalogue/entities/creatorEntityStore'
import { AssetListAction } from '../service-client/actions/asset'
import { parseReply } from '../service-client/core/parseReply'
import { recordGuideDay } from './support/guideDay'
import { report } from './support/report'
import { median, time } from './support/timing'

const ROUNDS = 30
/** Times `JSON.parse` of the same replies. */
const LIMIT = 3

const { replies, channelCount } = await recordGuideDay()
const action = new AssetListAction()
const parse = (): unknown[] => replies.map(parseReply)
const toRecords = (parsed: unknown[]) =>
  parsed.flatMap(reply => action.handleResponse(reply).result?.objects.map(asset => assetToProgram(asset)) ?? [])
const toEntities = (records: ReturnType<typeof toRecords>) => records.map(record => creatorEntityStore(record))

const rounds = Array.from({ length: ROUNDS }, () => {
  const parsed = time(parse)
  const records = time(() => toRecords(parsed.result))
  const entities = time(() => toEntities(records.result))
  return { parseMs: parsed.ms, recordsMs: records.ms, entitiesMs: entities.ms }
}).slice(ROUNDS / 3)
const parseMs = median(rounds.map(round => round.parseMs))
const recordsMs = median(rounds.map(round => round.recordsMs))
const entitiesMs = median(rounds.map(round => round.entitiesMs))

setFlagsFromString('--expose-gc')
const collectGarbage: () => void = runInNewContext('gc')

/** Bytes of heap that each item of the result keeps alive. */
const weigh = <T>(build: () => T[]) => {
  collectGarbage()
  const before = process.memoryUsage().heapUsed
  const items = build()
  collectGarbage()
  return { items, bytes: Math.round((process.memoryUsage().heapUsed - before) / items.length) }
}

const records = weigh(() => toRecords(parse()))
const entities = weigh(() => toEntities(records.items))
const observers = weigh(() => entities.items.map(program => autorun(() => [program.data, program.bookmark])))

const megabytes = replies.reduce((sum, reply) => sum + reply.length, 0) / 1e6
console.log(`${channelCount} channels, ${entities.items.length} programmes, ${megabytes.toFixed(1)} MB`)
console.log(
  `JSON.parse ${parseMs.toFixed(1)} ms, typed reading and records ${recordsMs.toFixed(1)} ms, entities ${entitiesMs.toFixed(1)} ms`,
)
console.log(
  `Heap per programme: record ${records.bytes} B, entity ${entities.bytes} B, and ${observers.bytes} B more once it is observed`,
)
report({
  name: 'Guide data: reply to entities',
  value: recordsMs + entitiesMs,
  unit: 'ms',
  floor: parseMs,
  timesFloor: LIMIT,
})
// The booted application has timers running.
process.exit()
