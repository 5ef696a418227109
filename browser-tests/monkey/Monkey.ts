import { setTimeout as pause } from 'node:timers/promises'
import type { CDPSession } from 'playwright-core'
import { type Random, seededRandom } from '../../local-service/catalogue/random'
import { type Application, signIn, type Viewer } from '../harness'
import { Auditor } from './Auditor'
import { chooseErrand, typePin } from './errands'
import { readView, VIOLATION_PREFIX, type View, waitForFrame, watchPage } from './inPage'
import { chooseGesture, chooseKey, type Input, phoneBack, pressKey } from './inputs'
import { isVideoInSight } from './isVideoInSight'
import { makeUnreliable } from './makeUnreliable'

export interface MonkeyOptions {
  device: 'tv' | 'phone'
  account: string
  seed: number
  /** Keys or gestures. */
  count: number
  /** How long the page may be blank or without a visible focus. */
  glitchMs: number
  /** How long a loader may run. */
  loadingMs: number
  onViolation(report: string): void
  onProgress?(inputs: number, totals: Monkey['totals']): void
}

const POLL_MS = 100
const REPORTED_INPUTS = 40
const REPORTED_LOG_LINES = 12
/** The way home is tried after this many inputs, and at the end. */
const INPUTS_PER_LEG = 60
const MAX_BACKS = 30
const PIN_KINDS = { EnterPinPopup: 'parental', PurchasePinScreen: 'purchase' } as const
/** A mistake in the program, as opposed to a failed call, that something has caught and logged. */
const PROGRAM_ERROR = /TypeError(?!: Failed to fetch)|ReferenceError|RangeError|Cannot read prop|\[mobx\]|React error/i
/** Comes by the dozen, and would push the application's own lines out of a report. */
const BROWSER_NOTICE = 'hidden by content-visibility'
/** A start makes more than twenty calls, so a faulty one seldom succeeds. Only every so many starts are faulty. */
const FAULTY_START = 4

/** Uses the application at random on an unreliable service, and reports each rule that it sees broken. */
export class Monkey {
  /** Inputs by the screen that received them. */
  readonly visits = new Map<string, number>()
  readonly totals = { starts: 0, signIns: 0, expiries: 0, faults: 0, payments: 0, violations: 0 }

  readonly #random: Random
  readonly #history: string[] = []
  readonly #unreported: string[] = []
  readonly #reported = new Set<string>()
  #log: string[] = []
  #view: View | undefined
  #step = 0
  readonly #address: string

  private constructor(
    private readonly application: Application,
    private readonly viewer: Viewer,
    private readonly session: CDPSession,
    private readonly auditor: Auditor,
    private readonly options: MonkeyOptions,
  ) {
    this.#random = seededRandom(options.seed)
    this.#address = viewer.page.url()
  }

  static async run(application: Application, options: MonkeyOptions): Promise<Monkey> {
    const viewport = options.device === 'tv' ? { width: 640, height: 360 } : { width: 360, height: 720 }
    const auditor = new Auditor(application.service, options.account)
    const viewer = await application.open(options.device, { account: options.account, viewport, pixelRatio: 1 })
    try {
      const session = await viewer.page.context().newCDPSession(viewer.page)
      const monkey = new Monkey(application, viewer, session, auditor, options)
      await monkey.#play()
      return monkey
    } finally {
      await viewer.close()
    }
  }

  async #play() {
    const { page } = this.viewer
    const { device, count, seed } = this.options
    await this.#watch()
    const network = await makeUnreliable(page, seededRandom(`faults ${seed}`))
    page.on('domcontentloaded', () => {
      network.isOn = ++this.totals.starts % FAULTY_START === 0
    })

    for (this.#step = 1; this.#step <= count; this.#step++) {
      // Drawn for every step, so that the sequence doesn't depend on what the page does.
      const input = device === 'tv' ? chooseKey(this.#random) : chooseGesture(this.#random)
      const [rest, luck] = [this.#random(), this.#random()]
      await this.#perform(input)
      await pause(rest ** 8 * 250)

      const view = await this.#look()
      await this.#checkRestriction()
      if (luck > 0.997) this.#expireSessions()
      if (!view || view.isStarting || luck < 0.03) await this.#checkLoading()
      network.isOn = true
      await this.#checkGlitches()
      if (luck < 0.25 || view?.needsRestart) await this.#getPastObstacle()
      if (this.#step % INPUTS_PER_LEG === 0 || this.#step === count) {
        network.isOn = false
        await this.#checkWayHome()
        await this.#checkRecords()
        network.isOn = true
        if (this.#step < count) await this.#runErrand()
      }
      await this.#report()
      Object.assign(this.totals, { faults: network.faults, payments: this.auditor.payments })
      this.options.onProgress?.(this.#step, this.totals)
    }
  }

  async #watch() {
    const { page } = this.viewer
    page.on('pageerror', error => this.#unreported.push(`an uncaught error: ${error.stack || error.message}`))
    page.on('console', message => {
      const text = message.text()
      if (text.startsWith(VIOLATION_PREFIX)) this.#unreported.push(text.slice(VIOLATION_PREFIX.length))
      else if (PROGRAM_ERROR.test(text)) this.#unreported.push(`a logged error: ${text.slice(0, 600)}`)
      this.#checkForSecrets(text)
      if (text.includes(BROWSER_NOTICE)) return
      this.#log = [...this.#log.slice(1 - REPORTED_LOG_LINES), text.replace(/\s+/g, ' ').slice(0, 160)]
    })
    page.on('request', request => this.auditor.noteRequest(request.url()))
    page.context().on('page', tab => void tab.close())
    // tsx wraps named functions in a helper that the page lacks.
    await page.addInitScript('globalThis.__name = value => value')
    await page.addInitScript(watchPage, VIOLATION_PREFIX)
    await page.reload()
    await this.#checkLoading()
  }

  /** Tells whether the input could be made. */
  async #perform({ name, perform }: Input): Promise<boolean> {
    const screen = this.#view?.screen || 'start'
    this.visits.set(screen, (this.visits.get(screen) ?? 0) + 1)
    this.#history.push(
      this.#history.findLast(entry => entry.startsWith('[')) === `[${screen}]` ? '' : `[${screen}]`,
      name,
    )
    // An input may restart the page under its own feet.
    return perform(this.viewer.page, this.session).then(
      () => true,
      () => false,
    )
  }

  /** Nothing while the page restarts. An application that was left is opened again. */
  async #look() {
    const { page } = this.viewer
    if (page.isClosed()) throw new Error('The window has closed')
    if (page.url() === 'about:blank') await page.goto(this.#address)
    this.#view = await page.evaluate(readView).catch(() => undefined)
    return this.#view
  }

  /** Counts looks, each after a frame of the page, instead of time: a page that gets no processor isn't blamed. */
  async #waitUntil(limitMs: number, isFine: (view: View | undefined) => boolean): Promise<boolean> {
    for (let waited = 0; waited < limitMs; waited += POLL_MS) {
      if (isFine(await this.#look())) return true
      await Promise.all([pause(POLL_MS), this.viewer.page.evaluate(waitForFrame).catch(() => {})])
    }
    return false
  }

  async #expect(violation: string, limitMs: number, isFine: (view: View | undefined) => boolean) {
    if (isFine(this.#view) || (await this.#waitUntil(limitMs, isFine))) return
    this.#unreported.push(`${violation} on ${this.#view?.screen}`)
    await this.#report()
  }

  async #checkLoading() {
    const isAtRest = (view?: View) => view !== undefined && (!view.isLoading || (view.needsRestart && !view.isStarting))
    await this.#look()
    await this.#expect('a loader that never ends', this.options.loadingMs, isAtRest)
    if (!isAtRest(this.#view)) await this.#restart()
  }

  async #checkGlitches() {
    const { glitchMs, device } = this.options
    await this.#expect('a blank page', glitchMs, view => !view?.isBlank && !view?.hasCrashed)
    if (this.#view?.hasCrashed) await this.#restart()
    if (device === 'tv')
      await this.#expect('no visible focus', glitchMs, view => !view || view.isLoading || view.hasFocus)
  }

  /** A locked channel may run on, muted, under the home page's lock. */
  async #checkRestriction() {
    const findTitle = (view?: View) =>
      view?.hasPicture || view?.hasSound ? (view.lockedTitle ?? this.auditor.findForbiddenTitle()) : undefined
    const title = findTitle(this.#view)
    if (!title) return
    const isInSight = await isVideoInSight(this.viewer.page).catch(() => false)
    // Another stream may have started meanwhile.
    const view = await this.#look()
    if (findTitle(view) === title && (isInSight || view?.hasSound))
      this.#unreported.push(`a restricted ${isInSight ? 'picture' : 'sound'} without the PIN: ${title}`)
  }

  /** Chance alone would never type a PIN or a password. */
  async #getPastObstacle() {
    const view = this.#view
    if (!view || view.isStarting) return
    if (view.needsRestart) await this.#restart()
    else if (view.isSignedOut) await this.#signIn()
    else if (view.screen.startsWith('Devtools')) await this.#perform(this.#back)
    else if (view.screen === 'EnterPinPopup' || view.screen === 'PurchasePinScreen') {
      await this.#perform(typePin(this.auditor.pins[PIN_KINDS[view.screen]]))
    }
  }

  get #back(): Input {
    return this.options.device === 'tv' ? pressKey('Escape') : phoneBack
  }

  async #restart() {
    await this.#perform({ name: 'restart', perform: async page => void (await page.reload()) })
    await this.#waitUntil(this.options.loadingMs, view => view?.isStarting === false)
  }

  /** A sign-in that meets a fault may fail. The next one is not far. */
  async #signIn() {
    this.totals.signIns++
    await this.#perform({
      name: 'sign in',
      perform: page => signIn(page, this.options.account, {}).catch(() => undefined),
    })
  }

  #expireSessions() {
    this.totals.expiries++
    this.#history.push('(sessions expire)')
    this.application.service.expireSessions()
  }

  /** Failures that ask for a restart, and the sign-in, are the two places that Back doesn't leave. */
  async #checkWayHome() {
    const isThere = (view?: View) =>
      !view ||
      view.needsRestart ||
      view.isSignedOut ||
      (view.screen === 'BaseScreen' && [view.homeLink, ''].includes(view.link))
    for (let backs = 0; backs < MAX_BACKS; backs++) {
      await this.#checkLoading()
      if (await this.#waitUntil(3 * POLL_MS, isThere)) return
      await this.#perform(this.#back)
    }
    await this.#expect("Back doesn't lead to the home page", this.options.glitchMs, isThere)
  }

  /** Left to itself the monkey would spend most of its time in the player, and never rent anything. */
  async #runErrand() {
    const errand = chooseErrand(this.#random, this.viewer, this.options.device === 'tv', this.auditor.pins)
    if (this.#view?.screen !== 'BaseScreen' || this.#view.needsRestart) return
    if (!this.#view.isUnlocked) this.auditor.lock()
    this.auditor.endRentals()
    // Random digits lock the PIN for two minutes, which would be many legs.
    await this.viewer.page.evaluate(() => lumo.store.session.resetStore()).catch(() => {})
    for (const input of errand) {
      const isDone = await this.#perform(input)
      await this.#look()
      if (!isDone) return
    }
  }

  #checkForSecrets(text: string) {
    if (this.auditor.hasSecret(text)) this.#unreported.push(`a secret in a log: ${text.slice(0, 300)}`)
  }

  async #checkRecords() {
    this.#checkForSecrets(await this.viewer.page.evaluate(() => JSON.stringify(lumo.collectedEvents)).catch(() => ''))
    const title = this.auditor.findRepeatedCharge()
    if (title) this.#unreported.push(`a second charge for ${title}`)
  }

  /** Each violation is reported once. */
  async #report() {
    const { device, seed, onViolation } = this.options
    for (const violation of this.#unreported.splice(0)) {
      if (this.#reported.has(violation)) continue
      this.#reported.add(violation)
      const name = `monkey-${device}-${seed}-${++this.totals.violations}`
      onViolation(
        [
          `${device}, seed ${seed}, input ${this.#step}: ${violation}`,
          `  state: ${JSON.stringify(this.#view?.details)}`,
          `  last inputs: ${this.#history.filter(Boolean).slice(-REPORTED_INPUTS).join(' · ')}`,
          `  last log lines: ${this.#log.join(' · ')}`,
          `  screenshot: ${await this.viewer.screenshot(name).catch(() => 'none')}`,
        ].join('\n'),
      )
    }
  }
}
