// First, because the demo's guide is built for the time at which its module is evaluated.
import '../browser-tests/setup'
import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import type { Browser } from 'playwright-core'
import { type Call, KINDS, type Kind, REFUSAL } from '../browser-tests/faults/faultyNetwork'
import type { Journey } from '../browser-tests/faults/journeys'
import { type Baseline, judge, merge, OUTCOMES, observe, type Verdict } from '../browser-tests/faults/judge'
import { type Application, startApplication } from '../browser-tests/harness'

const { values } = parseArgs({
  options: {
    journey: { type: 'string', default: '' },
    /** Leaves out the first so many journeys, and takes so many. */
    take: { type: 'string', default: '99' },
    skip: { type: 'string', default: '0' },
    device: { type: 'string', default: '' },
    call: { type: 'string', default: '' },
    kind: { type: 'string', default: '' },
    /** What `refused` calls get. */
    code: { type: 'string', default: REFUSAL.code },
    pages: { type: 'string', default: '3' },
    minutes: { type: 'string', default: '600' },
    /** How many calls that differ only by their numbers are spoilt in a journey. */
    repeats: { type: 'string', default: '1' },
    out: { type: 'string', default: join(import.meta.dirname, 'results') },
    /** Every kind of fault for every call. */
    all: { type: 'boolean', default: false },
    list: { type: 'boolean', default: false },
  },
})

const { JOURNEYS } = await import('../browser-tests/faults/journeys')
const { launch, Visit } = await import('../browser-tests/faults/Visit')

interface Case {
  journey: Journey
  baseline: Baseline
  call: Call
  kind: Kind
  /** Lower ones first. */
  round: number
}

interface Result extends Verdict {
  journey: string
  device: string
  action: string
  hint: string
  id: string
  kind: Kind
  picture?: string
  seconds: number
}

REFUSAL.code = values.code
process.once('SIGTERM', () => process.exit(1))
const started = performance.now()
const isOver = () => performance.now() - started > Number(values.minutes) * 60_000
await mkdir(values.out, { recursive: true })

const waiting = JOURNEYS.filter(
  ({ name, device }) => name.includes(values.journey) && (!values.device || device === values.device),
)
waiting.splice(0, Number(values.skip))
waiting.splice(Number(values.take))
const cases: Case[] = []
const results: Result[] = []
const failures: { journey: string; device: string; error: string }[] = []

/** Calls that differ by nothing but numbers take the same way through the program. */
const toShape = ({ action, id }: Call) =>
  `${action} ${id.replace(/(\\?['"]?[#\d.]+\\?['"]?[, ]*)+/g, '#').replace(/(\w+(:|=| = )\\?['"]?#\\?['"]?( (or|and))? ?)+/gi, '#')}`

/**
 * First one refusal of every shape of call; on phones, which share the stores with televisions, one of each action.
 * A gateway's page and silence look alike to most of the program, so each device gets one of them, for each action.
 */
const spoilt = new Map<string, number>()
/** Refreshes in the background come in many journeys. */
const MAX_JOURNEYS = 2
const isNews = ({ device }: Journey, call: Call) => {
  const key = `${device} ${toShape(call)}`
  spoilt.set(key, (spoilt.get(key) ?? 0) + 1)
  return (spoilt.get(key) ?? 0) <= MAX_JOURNEYS
}

const chooseCases = (journey: Journey, baseline: Baseline): Case[] => {
  const counts = new Map<string, number>()
  const count = (key: string) => {
    counts.set(key, (counts.get(key) ?? 0) + 1)
    return counts.get(key) ?? 0
  }
  return baseline.calls
    .filter(({ action, hint }) => `${action} ${hint}`.includes(values.call))
    .flatMap(call => {
      if (count(toShape(call)) > Number(values.repeats)) return []
      if (!values.all && !journey.isRestart && !isNews(journey, call)) return []
      const rank = count(call.action)
      return KINDS.filter(
        kind =>
          kind.includes(values.kind) &&
          (values.all ||
            (kind === 'refused' && journey.device === 'tv' && (!journey.isLookAround || rank <= 3)) ||
            (rank === 1 && kind !== (journey.device === 'tv' ? 'gateway' : 'silent'))),
      ).map(kind => ({ journey, baseline, call, kind, round: kind === 'refused' ? 0 : 1 }))
    })
}

const write = () => writeFile(join(values.out, 'sweep.json'), JSON.stringify({ results, failures }, null, 1))

const learn = async (browser: Browser, application: Application, journey: Journey) => {
  const runs: Baseline[] = []
  const needed = values.list ? 1 : 2
  for (let attempt = 0; runs.length < needed && attempt < 2 * needed; attempt++) {
    const visit = await Visit.open(browser, application, journey.device, journey.isSignedOut ? undefined : 'alex')
    try {
      runs.push(await observe(visit, journey))
    } catch (error) {
      console.log(`  (undisturbed run of ${journey.device} · ${journey.name}: ${String(error).slice(0, 400)})`)
      await visit.screenshot(join(values.out, `${journey.device}-${journey.name}-baseline.png`.replaceAll(' ', '-')))
      if (attempt === 2 * needed - 1 || (attempt === 1 && runs.length === 0)) throw error
    } finally {
      await visit.close()
    }
  }
  const [one, other = one] = runs
  if (!one || !other) throw new Error('No two undisturbed runs')
  const baseline = merge(one, other)
  const chosen = chooseCases(journey, baseline)
  console.log(
    `\n${journey.device} · ${journey.name}: ${baseline.calls.length} calls, ${chosen.length} cases; ${baseline.steps.map(lines => lines.length).join(', ')} lines${baseline.errors.length > 0 ? `; errors: ${baseline.errors.join(' | ')}` : ''}`,
  )
  if (values.list)
    for (const { action, hint, member } of baseline.calls)
      console.log(`  ${action}${member ? ` [${member}]` : ''}  ${hint}`)
  else cases.push(...chosen)
}

type Kept = Map<Journey, Awaited<ReturnType<typeof Visit.open>>>

const run = async (browser: Browser, application: Application, kept: Kept, { journey, baseline, call, kind }: Case) => {
  const begun = performance.now()
  const visit =
    kept.get(journey) ??
    (await Visit.open(browser, application, journey.device, journey.isSignedOut ? undefined : 'alex'))
  kept.clear()
  const name = `${journey.device}-${journey.name}-${kind}-${call.action}-${results.length}`.replace(/[^\w-]+/g, '_')
  const picture = join(values.out, `${name}.png`)
  let hasPicture = false as boolean
  const takePicture = async () => {
    if (hasPicture) return
    hasPicture = true
    await visit.screenshot(picture)
  }
  try {
    const verdict = await judge(visit, journey, baseline, { id: call.id, kind }, takePicture)
    const { outcome, detail, hitIn, messages, errors } = verdict
    const seconds = Math.round((performance.now() - begun) / 1000)
    const { action, hint, id } = call
    const result = { journey: journey.name, device: journey.device, action, hint, id, kind, ...verdict, seconds }
    results.push({ ...result, ...(hasPicture && { picture }) })
    console.log(
      [
        `${outcome.toUpperCase().padEnd(8)} ${journey.device} · ${journey.name} · ${kind} ${action} (${hint.slice(0, 50)})${hitIn ? '' : ' NEVER CAME'} ${seconds} s`,
        detail,
        messages.length > 0 && `says: ${messages.join(' | ').slice(0, 200)}`,
        errors.length > 0 && `errors: ${errors.join(' | ').slice(0, 300)}`,
      ]
        .filter(Boolean)
        .join('\n           '),
    )
    if (journey.isRestart && (await visit.isFresh())) kept.set(journey, visit)
  } finally {
    if (!kept.has(journey)) await visit.close()
  }
}

const work = async () => {
  const application = await startApplication()
  let browser = await launch()
  const kept: Kept = new Map()
  /** A service is reset for each visit, so no other may be open. */
  const closeKept = async (journey?: Journey) => {
    for (const [key, visit] of kept) {
      if (key === journey) continue
      await visit.close()
      kept.delete(key)
    }
  }
  while (!isOver()) {
    const round = waiting.length > 0 ? 0 : Math.min(...cases.map(({ round }) => round))
    const index = cases.findIndex(item => item.round === round)
    const next = index >= 0 ? cases.splice(index, 1)[0] : undefined
    await closeKept(next?.journey)
    if (next)
      await run(browser, application, kept, next).catch(error => {
        console.log(
          `BROKEN   ${next.journey.device} · ${next.journey.name} · ${next.kind} ${next.call.action}: ${error.message.split('\n')[0]}`,
        )
        failures.push({
          journey: next.journey.name,
          device: next.journey.device,
          error: `${next.kind} ${next.call.id}: ${error.message}`,
        })
      })
    else {
      const journey = waiting.shift()
      if (!journey) break
      await learn(browser, application, journey).catch(error => {
        console.log(`\nBROKEN   ${journey.device} · ${journey.name}: ${error.message.slice(0, 600)}`)
        failures.push({ journey: journey.name, device: journey.device, error: error.message })
      })
    }
    if (!browser.isConnected()) browser = await launch()
    await write()
  }
  await browser.close()
  await application.close()
}

// One build for all.
if (!process.env.WEB_BUILD) await (await import('../browser-tests/buildWeb')).buildWeb()
await Promise.all(Array.from({ length: Number(values.pages) }, work))

const count = (matches: (result: Result) => boolean) =>
  OUTCOMES.map(outcome =>
    String(results.filter(result => matches(result) && result.outcome === outcome).length).padStart(9),
  )
const row = (title: string, cells: string[]) => console.log(`${title.padEnd(36)}${cells.join('')}`)
console.log('')
row('', [...OUTCOMES.map(outcome => outcome.padStart(9)), '   errors'])
for (const { name, device } of JOURNEYS) {
  const isOurs = (result: Result) => result.journey === name && result.device === device
  if (results.some(isOurs))
    row(`${device} · ${name}`, [
      ...count(isOurs),
      String(results.filter(result => isOurs(result) && result.errors.length > 0).length).padStart(9),
    ])
}
for (const kind of KINDS)
  row(
    kind,
    count(result => result.kind === kind),
  )
row(
  'all',
  count(() => true),
)
if (cases.length + waiting.length > 0) console.log(`Not run: ${cases.length} cases and ${waiting.length} journeys`)
await write()
process.exit(0)
