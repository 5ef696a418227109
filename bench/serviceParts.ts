// First, because the demo's guide is built for the time at which its module is evaluated.
import '../browser-tests/setup'
import { mkdir } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as pause } from 'node:timers/promises'
import { parseArgs } from 'node:util'
import type { Browser } from 'playwright-core'
import type { Kind } from '../browser-tests/faults/faultyNetwork'
import type { Device, Visit as OpenVisit } from '../browser-tests/faults/Visit'
import type { Application } from '../browser-tests/harness'
import type { Evening, Note, Step, StepResult } from './support/evening'
import { report } from './support/report'
import { median } from './support/timing'

/**
 * An operator's service is many programs behind one gateway. What does it cost a viewer when one of them is away for an
 * evening, or with `--start`, while the device starts?
 * `npm run bench -- serviceParts --family=productprice/list --kind=hangs --device=phone`
 */
const { values } = parseArgs({
  options: {
    /** A pattern for the names of the families of calls. */
    family: { type: 'string', default: '' },
    kind: { type: 'string', default: '' },
    device: { type: 'string', default: 'tv' },
    start: { type: 'boolean', default: false },
    pages: { type: 'string', default: '3' },
    folder: { type: 'string', default: join(tmpdir(), 'serviceParts') },
  },
})

const { startApplication } = await import('../browser-tests/harness')
const { launch, Visit } = await import('../browser-tests/faults/Visit')
const { buildEvening, describe, isHome, runSteps, timePictures } = await import('./support/evening')

const KINDS: { name: string; kind: Kind; code?: string }[] = [
  { name: 'fails', kind: 'gateway' },
  { name: 'hangs', kind: 'silent' },
  { name: 'refuses (1)', kind: 'refused', code: '1' },
  { name: 'refuses (500001)', kind: 'refused', code: '500001' },
]
/** With the look for the service itself away, the whole service is. */
const LOOK = 'system/ping'
/** After this long a page asks again for what the household's other devices may have changed. */
const PAUSE_S = 240
/** The picture follows the clock meanwhile. */
const SETTLE_MS = 1500
const HOME_MS = 20_000
/** What has no picture of its own tells its time when it takes longer. */
const SLOW_S = 4
const MOST_TIMES_USUAL = 2
/** No picture without these: the title's record, the programme on air and the stream's address. */
const NEEDED = ['asset/get', 'asset/list', 'asset/getPlaybackContext']
const PICTURE = /\.(png|gif|jpg|svg)$/

type Away = (typeof KINDS)[number] & { family: string }
interface Result extends Evening {
  away?: Away | undefined
}

const device: Device = values.device === 'phone' ? 'phone' : 'tv'
const families = new Set<string>()

const start: Step = { name: 'start', act: ({ page }) => page.reload(), isDone: isHome }

/** A television or phone on its home page, with the channel running. */
const openHome = async (browser: Browser, application: Application, triesLeft = 2): Promise<OpenVisit> => {
  const visit = await Visit.open(browser, application, device, 'alex')
  if (!values.start) {
    await visit.page.evaluate(timePictures)
    await visit.passTime(PAUSE_S)
    await pause(SETTLE_MS)
  }
  if (await visit.waitUntil(screen => screen !== undefined && isHome(screen), HOME_MS)) return visit
  // Not every picture outlasts the jump of the clock.
  if (triesLeft === 0) throw new Error(`No home page to begin with: ${await describe(visit)}`)
  await visit.close()
  return openHome(browser, application, triesLeft - 1)
}

const openWindow = async () => {
  const application = await startApplication()

  const run = async (away?: Away): Promise<Result> => {
    const browser = await launch()
    try {
      const visit = await openHome(browser, application)
      visit.network.start()
      if (away) visit.network.lose({ ...away, action: away.family })
      const evening = await runSteps(visit, values.start ? [start] : buildEvening())
      if (!away) for (const { action } of visit.network.log) families.add(action)
      const name = away ? `${device}-${away.family}-${away.name}` : `${device}-usual`
      await visit.screenshot(join(values.folder, `${name.replace(/[^\w-]+/g, '_')}.png`))
      return { away, ...evening }
    } finally {
      await browser.close()
    }
  }
  return { run, close: application.close }
}

const readZaps = ({ steps }: Result) =>
  steps.flatMap(({ name, pictureMs }) => (name.startsWith('zap') && pictureMs ? pictureMs : []))

const describeStep = ({ name, isDone, pictureMs, seconds }: StepResult) => {
  if (!isDone) return `${name.toUpperCase()} –`
  if (pictureMs) return `${name} ${Math.round(pictureMs)} ms`
  return seconds < SLOW_S ? name : `${name} ${Math.round(seconds)} s`
}

/** One line for all steps of which the same is to be said. */
const printNotes = (notes: Note[], prefix = '') => {
  for (const text of new Set(notes.map(note => note.text))) {
    const steps = notes.filter(note => note.text === text).map(({ step }) => step)
    console.log(`    ${prefix}${steps.join(', ')}: ${text}`)
  }
}

const print = ({ away, steps, messages }: Result) => {
  console.log(`${away ? `${away.family} ${away.name}` : 'nothing away'}: ${steps.map(describeStep).join(' · ')}`)
  printNotes(steps.flatMap(({ name, isDone, end }) => (isDone ? [] : { step: name, text: end })))
  printNotes(messages, 'COVERED in ')
}

await mkdir(values.folder, { recursive: true })
const windows = await Promise.all(Array.from({ length: Number(values.pages) }, openWindow))
// In all windows at once, because they take each other's time.
const usual = await Promise.all(windows.map(({ run }) => run()))
for (const result of usual) print(result)
const usualMs = median(usual.flatMap(readZaps))
/** Seconds, for what has no picture that is timed. */
const usualSeconds = (name: string) =>
  median(usual.flatMap(({ steps }) => steps.filter(step => step.name === name).map(({ seconds }) => seconds)))
const isSlow = (result: Result) => readZaps(result).some(ms => ms > MOST_TIMES_USUAL * usualMs)

const waiting = [...families]
  .filter(family => family !== LOOK && !PICTURE.test(family) && new RegExp(values.family).test(family))
  .flatMap(family => KINDS.filter(({ name }) => name.includes(values.kind)).map(kind => ({ ...kind, family })))
const results: Result[] = []
let broken = 0
await Promise.all(
  windows.map(async ({ run, close }) => {
    for (let away = waiting.shift(); away; away = waiting.shift())
      try {
        let result = await run(away)
        // The machine may have been busy. What the missing part costs, it costs again.
        if (isSlow(result)) {
          const again = await run(away)
          if (!isSlow(again)) result = again
        }
        print(result)
        results.push(result)
      } catch (error) {
        broken++
        console.log(`${away.family} ${away.name}: BROKEN ${String(error).slice(0, 300)}`)
      }
    await close()
  }),
)

/** What differs from an evening with nothing away. */
const describeCost = ({ steps, messages }: Result) => {
  const lost = steps.filter(({ isDone }) => !isDone).map(({ name }) => name)
  const late = steps.filter(({ name, isDone, seconds }) => isDone && seconds > usualSeconds(name) + SLOW_S)
  return [
    lost.length > 0 && (lost.length === steps.length ? 'nothing works' : `no ${lost.join(', ')}`),
    ...late.map(({ name, seconds }) => `${name} after ${Math.round(seconds)} s`),
    messages.length > 0 && 'COVERED',
  ]
    .filter(Boolean)
    .join(', ')
}

console.log()
for (const family of families) {
  const ofFamily = results.filter(({ away }) => away?.family === family)
  const costs = new Set(ofFamily.map(describeCost).sort())
  const cells = [...costs].map(cost => {
    const kinds = ofFamily.filter(result => describeCost(result) === cost).map(({ away }) => away?.name)
    return costs.size > 1 ? `${kinds.sort().join(', ')}: ${cost || 'all works'}` : cost || 'all works'
  })
  if (cells.length > 0) console.log(`${family.padEnd(26)} ${cells.join(' | ')}`)
}
console.log()

if (values.start) {
  const value = results.filter(({ steps }) => steps.some(({ isDone }) => !isDone)).length
  // There is no television without its configuration, its channels and its pages.
  report({ name: `${device}: ${results.length} starts, without a home page`, value, unit: 'starts', hasAim: false })
} else {
  const value = results.filter(({ messages }) => messages.length > 0).length
  report({ name: `${device}: ${results.length} evenings, covered by a message`, value, unit: 'evenings', atMost: 0 })
}
const zaps = results.filter(({ away }) => away?.kind === 'silent' && !NEEDED.includes(away.family)).flatMap(readZaps)
if (zaps.length > 0)
  report({
    name: `${device}: slowest zap while a part hangs that it can do without`,
    value: Math.max(...zaps),
    unit: 'ms',
    floor: usualMs,
    timesFloor: MOST_TIMES_USUAL,
  })
process.exit(broken > 0 ? 1 : 0)
