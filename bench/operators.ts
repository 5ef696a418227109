// First, because the demo's guide is built for the time at which its module is evaluated.
import '../browser-tests/setup'
import { mkdir } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import type { OperatorCase } from './support/operatorCases'
import { report } from './support/report'

/**
 * Operators that differ from the demo's in one thing each, and whether a viewer can still go through the application:
 * `npm run bench -- operators --device=tv --case=Guide`.
 */
const { values } = parseArgs({
  options: {
    device: { type: 'string' },
    /** A part of the names of the cases to run. */
    case: { type: 'string', default: '' },
    /** Makes one operator of the chosen cases, for a quick look. Configurations can't be joined. */
    together: { type: 'boolean', default: false },
    pages: { type: 'string', default: '3' },
    folder: { type: 'string', default: join(tmpdir(), 'operators') },
  },
})

const { startApplication } = await import('../browser-tests/harness')
const { launch, Visit } = await import('../browser-tests/faults/Visit')
const { listOperatorCases } = await import('./support/operatorCases')
const { walk } = await import('./support/walk')

const DEVICES = { tv: 'television', phone: 'handheld' } as const

const isChosen = ({ name }: OperatorCase) => new RegExp(values.case).test(name)

const joinCases = (cases: OperatorCase[]): OperatorCase => ({
  name: cases.map(({ name }) => name).join(' + '),
  flags: Object.assign({}, ...cases.map(({ flags }) => flags)),
  change: async service => {
    for (const { change } of cases) await change?.(service)
  },
})

const devices = (['tv', 'phone'] as const).filter(device => !values.device || device === values.device)
const waiting = (
  await Promise.all(
    devices.map(async device => {
      const cases = (await listOperatorCases(DEVICES[device])).filter(isChosen)
      return (values.together ? [joinCases(cases)] : cases).map((item, index) => ({ device, index, ...item }))
    }),
  )
)
  .flat()
  .sort((one, other) => one.index - other.index)
const count = waiting.length
if (count === 0) throw new Error(`No case has "${values.case}" in its name.`)
let brokenCount = 0

const work = async () => {
  const application = await startApplication()
  const browser = await launch()
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const { device, name, flags, change } = next
    const start = performance.now()
    // File names have a limit.
    const title = `${device}-${name}`.replace(/[^\w-]+/g, '_').slice(0, 100)
    try {
      const visit = await Visit.open(browser, application, device, 'alex', { flags, change })
      const takePicture = (step: string) => visit.screenshot(join(values.folder, `${title}-${step}.png`))
      const findings = await walk(visit, takePicture).finally(visit.close)
      const isBroken = findings.some(({ kind }) => kind === 'broken')
      if (isBroken) brokenCount++
      const outcome = isBroken ? 'BROKEN' : findings.length > 0 ? 'TOLD' : 'WELL'
      const seconds = Math.round((performance.now() - start) / 1000)
      console.log(`${outcome.padEnd(7)} ${device} · ${name} ${seconds} s`)
      for (const { step, text } of findings) console.log(`          ${step}: ${text}`)
    } catch (error) {
      brokenCount++
      console.log(`BROKEN  ${device} · ${name}: ${String(error).slice(0, 300)}`)
    }
  }
  await browser.close()
  await application.close()
}

await mkdir(values.folder, { recursive: true })
await Promise.all(Array.from({ length: Number(values.pages) }, work))
report({ name: `broken with ${count} other operators`, value: brokenCount, unit: 'cases', atMost: 0 })
process.exit(0)
