/** Reading a day of the guide, in the devices' engine where `HERMES_PATH` names it. */
import { recordGuideDay } from './support/guideDay'
import { report } from './support/report'
import { ENGINE, runInEngine } from './support/runInEngine'

const { replies, channelCount } = await recordGuideDay()
const { parseMs, readMs } = await runInEngine<{ parseMs: number; readMs: number }>('readReplies.ts', { replies })
const megabytes = replies.reduce((sum, reply) => sum + reply.length, 0) / 1e6
console.log(`${channelCount} channels, ${megabytes.toFixed(1)} MB, in ${ENGINE}`)
report({ name: 'Typed replies, with their parse', value: readMs, unit: 'ms', floor: parseMs, timesFloor: 2 })
// The booted application has timers running.
process.exit()
