/** Runs alone in a JavaScript engine, which may lack everything but the language and a clock of whole milliseconds. */
import { AssetListAction } from '../../service-client/actions/asset'
import { parseReply } from '../../service-client/core/parseReply'
import { setCatalogue } from '../../service-client/core/registry'
import * as types from '../../service-client/types'

const ROUNDS = 40
/** Replies timed at a time: long enough for the clock, short enough to be seldom interrupted. */
const BATCH = 120

setCatalogue(types)
const { replies } = globalThis as unknown as { replies: string[] }
const action = new AssetListAction()

const time = (batch: string[], work: (reply: string) => unknown) => {
  const start = Date.now()
  for (const reply of batch) work(reply)
  return Date.now() - start
}
const read = (reply: string) => {
  if (!action.handleResponse(parseReply(reply)).result?.objects) throw new Error('The reply was misread')
}

let parseMs = 0
let readMs = 0
for (let index = 0; index < replies.length; index += BATCH) {
  const batch = replies.slice(index, index + BATCH)
  const rounds = Array.from({ length: ROUNDS }, () => ({ parse: time(batch, JSON.parse), read: time(batch, read) }))
  // The machine's other work only ever adds time.
  parseMs += Math.min(...rounds.map(({ parse }) => parse))
  readMs += Math.min(...rounds.map(({ read }) => read))
}
console.log(JSON.stringify({ parseMs, readMs }))
