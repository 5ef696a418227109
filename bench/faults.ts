// First, because the demo's guide is built for the time at which its module is evaluated.
import '../browser-tests/setup'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { KINDS } from '../browser-tests/faults/faultyNetwork'
import { OUTCOMES } from '../browser-tests/faults/judge'
import type { Result } from '../browser-tests/faults/Sweep'
import { report } from './support/report'

/**
 * Every journey of a viewer, once for each of its calls with that one spoilt:
 * `npm run bench -- faults --device=tv --journey=rent --call=productprice --kind=refused`.
 */
const { values } = parseArgs({
  options: {
    journey: { type: 'string' },
    device: { type: 'string' },
    call: { type: 'string' },
    kind: { type: 'string' },
    /** What refused calls get. */
    code: { type: 'string', default: '1' },
    /** With 2, the application's own repetition of a request fails, too. */
    times: { type: 'string', default: '1' },
    /** Every kind of fault for every call. */
    all: { type: 'boolean', default: false },
    pages: { type: 'string', default: '3' },
    minutes: { type: 'string', default: '600' },
    folder: { type: 'string', default: join(tmpdir(), 'faults') },
  },
})

const { Sweep } = await import('../browser-tests/faults/Sweep')

const print = (result: Result) => {
  const { outcome, device, journey, kind, action, hint, hitIn, detail, messages, errors, picture, seconds } = result
  const lines = [
    `${outcome.toUpperCase().padEnd(8)} ${device} · ${journey} · ${kind} ${action} (${hint.slice(0, 50)})${hitIn ? '' : ' NEVER CAME'} ${seconds} s`,
    detail,
    messages.length > 0 && `says: ${messages.join(' | ').slice(0, 200)}`,
    errors.length > 0 && `errors: ${errors.join(' | ').slice(0, 300)}`,
    picture,
  ]
  console.log(lines.filter(Boolean).join('\n           '))
}

const sweep = new Sweep({
  ...values,
  fault: { code: values.code, times: Number(values.times) },
  isThorough: values.all,
  pages: Number(values.pages),
  minutes: Number(values.minutes),
  onResult: print,
  onProblem: text => console.log(`BROKEN   ${text}`),
})
await sweep.run()

const count = (outcome: string, isCounted: (result: Result) => boolean = () => true) =>
  sweep.results.filter(result => result.outcome === outcome && isCounted(result)).length
console.log(`\n${''.padEnd(10)}${OUTCOMES.map(outcome => outcome.padStart(9)).join('')}`)
for (const kind of KINDS) {
  const counts = OUTCOMES.map(outcome => String(count(outcome, result => result.kind === kind)).padStart(9))
  console.log(kind.padEnd(10) + counts.join(''))
}
if (sweep.remaining > 0) console.log(`Not run: ${sweep.remaining}`)
console.log()
report({ name: `dead ends in ${sweep.results.length} faults`, value: count('dead'), unit: 'cases', atMost: 0 })
report({ name: 'silent losses', value: count('silent'), unit: 'cases', atMost: 0 })
process.exit(0)
