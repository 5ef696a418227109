import { mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import type { Browser } from 'playwright-core'
import { type Application, startApplication } from '../harness'
import { type Call, type Fault, KINDS, type Kind } from './faultyNetwork'
import { JOURNEYS, type Journey } from './journeys'
import { type Baseline, judge, merge, observe, type Verdict } from './judge'
import { launch, Visit } from './Visit'

export interface SweepOptions {
  /** Only journeys and calls with this in their names. */
  journey?: string
  device?: string
  call?: string
  kind?: string
  /** What a refused call gets, and how often the same call is spoilt in a row. */
  fault?: Omit<Fault, 'id' | 'kind'>
  /** Every kind of fault for every call, also for those that another journey has covered. */
  isThorough?: boolean
  pages: number
  minutes?: number
  /** For pictures of what didn't end well. */
  folder: string
  onResult(result: Result): void
  /** Problems of the sweep itself. */
  onProblem(text: string): void
}

export interface Case {
  journey: Journey
  baseline: Baseline
  call: Call
  kind: Kind
}

export interface Result extends Verdict {
  journey: string
  device: string
  action: string
  hint: string
  kind: Kind
  picture?: string
  seconds: number
}

/** Refreshes in the background come in many journeys. */
const MAX_JOURNEYS_PER_CALL = 2

/** Calls that differ by nothing but numbers take the same way through the program. */
const toShape = ({ action, id }: Call) =>
  `${action} ${id.replace(/(\\?['"]?[#\d.]+\\?['"]?[, ]*)+/g, '#').replace(/(\w+(:|=| = )\\?['"]?#\\?['"]?( (or|and))? ?)+/gi, '#')}`

const openVisit = (browser: Browser, application: Application, { device, isSignedOut }: Journey) =>
  Visit.open(browser, application, device, isSignedOut ? undefined : 'alex')

/** What two undisturbed runs of a journey have in common. */
export const learn = async (browser: Browser, application: Application, journey: Journey): Promise<Baseline> => {
  const runs: Baseline[] = []
  let problem: unknown
  for (let attempt = 0; runs.length < 2 && attempt < 4; attempt++) {
    const visit = await openVisit(browser, application, journey)
    try {
      runs.push(await observe(visit, journey))
    } catch (error) {
      problem = error
    } finally {
      await visit.close()
    }
  }
  const [one, other] = runs
  if (!one || !other) throw problem
  return merge(one, other)
}

/** Repeats each journey of a viewer once for each call that it makes, with that one spoilt. */
export class Sweep {
  readonly results: Result[] = []
  readonly #waiting: Journey[]
  readonly #cases: Case[] = []
  readonly #covered = new Map<string, number>()
  readonly #options: SweepOptions
  readonly #start = performance.now()

  constructor(options: SweepOptions) {
    this.#options = options
    const { journey = '', device } = options
    this.#waiting = JOURNEYS.filter(item => item.name.includes(journey) && (!device || device === item.device))
  }

  /** Cases and journeys that the time didn't suffice for. */
  get remaining() {
    return this.#cases.length + this.#waiting.length
  }

  async run() {
    await mkdir(this.#options.folder, { recursive: true })
    await Promise.all(Array.from({ length: this.#options.pages }, () => this.#work()))
  }

  async #work() {
    const application = await startApplication()
    let browser = await launch()
    /** Several cases of a restart can follow each other on one page. The service is reset for every other visit. */
    let kept: { journey: Journey; visit: Visit } | undefined
    while (performance.now() - this.#start < (this.#options.minutes ?? 600) * 60_000) {
      const next = this.#cases.shift()
      if (kept && kept.journey !== next?.journey) {
        await kept.visit.close()
        kept = undefined
      }
      const journey = next?.journey ?? this.#waiting.shift()
      if (!journey) break
      try {
        if (next) {
          const visit: Visit = kept?.visit ?? (await openVisit(browser, application, journey))
          kept = undefined
          await this.#runCase(visit, next)
          if (journey.isRestart && (await visit.isFresh())) kept = { journey, visit }
          else await visit.close()
        } else this.#cases.push(...this.#chooseCases(journey, await learn(browser, application, journey)))
      } catch (error) {
        this.#options.onProblem(`${journey.device} · ${journey.name}: ${String(error).slice(0, 400)}`)
      }
      if (!browser.isConnected()) browser = await launch()
    }
    await browser.close()
    await application.close()
  }

  /**
   * One refusal of every shape of call; on phones, which share the stores with televisions, one of each action.
   * A gateway's page and silence look alike to most of the program, so each device gets one of them for each action,
   * unless one kind is asked for.
   */
  #chooseCases(journey: Journey, baseline: Baseline): Case[] {
    const { call: wanted = '', kind: wantedKind = '', isThorough } = this.#options
    const isTV = journey.device === 'tv'
    const shapes = new Set<string>()
    const ranks = new Map<string, number>()
    return baseline.calls.flatMap(call => {
      const shape = toShape(call)
      if (!`${call.action} ${call.hint}`.includes(wanted) || shapes.has(shape)) return []
      shapes.add(shape)
      const key = `${journey.device} ${shape}`
      const covered = (this.#covered.get(key) ?? 0) + 1
      this.#covered.set(key, covered)
      if (!isThorough && !journey.isRestart && covered > MAX_JOURNEYS_PER_CALL) return []
      const rank = (ranks.get(call.action) ?? 0) + 1
      ranks.set(call.action, rank)
      return KINDS.filter(
        kind =>
          kind.includes(wantedKind) &&
          (isThorough ||
            (kind === 'refused' && isTV && (!journey.isLookAround || rank <= 3)) ||
            (rank === 1 && (wantedKind || kind !== (isTV ? 'gateway' : 'silent')))),
      ).map(kind => ({ journey, baseline, call, kind }))
    })
  }

  async #runCase(visit: Visit, { journey, baseline, call, kind }: Case) {
    const start = performance.now()
    const { name, device } = journey
    const { action, hint, id } = call
    const title = `${device}-${name}-${kind}-${action}-${this.results.length}`.replace(/[^\w-]+/g, '_')
    let picture: string | undefined
    const takePicture = async () => {
      if (picture) return
      picture = join(this.#options.folder, `${title}.png`)
      await visit.screenshot(picture)
    }
    const verdict = await judge(visit, journey, baseline, { ...this.#options.fault, id, kind }, takePicture)
    const seconds = Math.round((performance.now() - start) / 1000)
    const result = { journey: name, device, action, hint, kind, ...verdict, ...(picture && { picture }), seconds }
    this.results.push(result)
    this.#options.onResult(result)
  }
}
