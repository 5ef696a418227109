import { setTimeout as pause } from 'node:timers/promises'
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core'
import type { Flags } from '../../integration'
import type { LocalService } from '../../local-service/startLocalService'
import { requireChromium } from '../../scripts/chromium'
import { readClockShift, shiftDate } from '../../scripts/testClock'
import { type Application, RETURNING_VIEWER, signIn, toFlagQuery, waitUntilOkIsHeard } from '../harness'
import { type Network, watchCalls } from './faultyNetwork'
import { readScreen, type Screen, sparePage } from './readScreen'

export type Device = 'tv' | 'phone'

const SCREENS = {
  // Small, because drawing is most of the work.
  tv: { viewport: { width: 640, height: 360 } },
  phone: { viewport: { width: 360, height: 740 }, hasTouch: true, isMobile: true, deviceScaleFactor: 1 },
}
const REMOTE: Record<string, string> = {
  up: 'ArrowUp',
  down: 'ArrowDown',
  left: 'ArrowLeft',
  right: 'ArrowRight',
  ok: 'Enter',
  back: 'Escape',
}
/** Between two looks at the page. */
const LOOK_MS = 300
/** How long a control may take to be there for a key or a tap. */
const CONTROL_MS = 10_000
/** Every case starts at the same moment, so that the guide is the same. */
const START = Date.now()
/** A mistake in the program, as opposed to a failed call, that something has caught and logged. */
const PROGRAM_ERROR = /TypeError(?!: Failed to fetch)|ReferenceError|RangeError|Cannot read prop|\[mobx\]|React error/i

interface VisitOptions {
  flags?: Partial<Flags> | undefined
  /** Changes the fresh service before the application starts. */
  change?: ((service: LocalService) => unknown) | undefined
}

export const launch = async () => chromium.launch({ executablePath: await requireChromium(), handleSIGTERM: false })

/** One viewer at one device, for one case. */
export class Visit {
  readonly errors: string[] = []
  /** The time for limits. It goes on with each look at the page: a busy machine needs longer for as many of them. */
  now = 0
  private uses = 0
  private readonly openedAt = Date.now() - START
  private constructor(
    readonly device: Device,
    readonly page: Page,
    readonly network: Network,
    readonly application: Application,
    private readonly context: BrowserContext,
    private clockShift: number,
  ) {}

  static async open(
    browser: Browser,
    application: Application,
    device: Device,
    account: string | undefined,
    { flags = {}, change }: VisitOptions = {},
  ) {
    const { service } = application
    service.reset()
    await change?.(service)
    const shift = Math.round((START - Date.now()) / 1000)
    service.shiftClock(shift)
    for (const { household } of service.state.users.values()) if (household) household.devicesLimit += 1
    const context = await browser.newContext(SCREENS[device])
    context.setDefaultTimeout(CONTROL_MS)
    await context.addInitScript(shiftDate(readClockShift() + shift))
    // tsx wraps named functions in a helper that the page lacks.
    await context.addInitScript('globalThis.__name = value => value')
    await context.addInitScript(sparePage)
    const page = await context.newPage()
    const visit = new Visit(device, page, await watchCalls(page, service.url), application, context, shift)
    page.on('console', message => {
      if (PROGRAM_ERROR.test(message.text())) visit.errors.push(`logged: ${message.text()}`)
    })
    page.on('pageerror', error => visit.errors.push(`uncaught: ${error.stack ?? error.message}`))
    try {
      await page.goto(`${application.url}/?${new URLSearchParams({ device, ...toFlagQuery(flags) })}`)
      if (account) {
        await page.waitForFunction(() => 'lumo' in globalThis, undefined, { timeout: 60_000 })
        page.setDefaultTimeout(60_000)
        await signIn(page, account, RETURNING_VIEWER)
        page.setDefaultTimeout(CONTROL_MS)
      }
      const front = account ? 'BaseScreen' : 'AuthenticateScreen'
      const isThere = (screen?: Screen) =>
        screen?.screen === front && !screen.loader && (device === 'phone' || screen.focus !== '')
      if (!(await visit.waitUntil(isThere, 90_000))) throw new Error(`${front} didn't open`)
      return visit
    } catch (error) {
      await context.close()
      throw error
    }
  }

  /** Whether the viewer is still signed in, so that a restart can follow. */
  isFresh = async () => {
    if (++this.uses > 8 || Date.now() - START > 240_000 + this.openedAt) return false
    const screen = await this.read()
    this.errors.length = 0
    return screen !== undefined && !screen.loader && !screen.modal && !screen.isSignedOut
  }

  get service() {
    return this.application.service
  }

  get household() {
    return [...this.service.state.users.values()].find(({ username }) => username === 'alex')?.household
  }

  get user() {
    return [...this.service.state.users.values()].find(({ username }) => username === 'alex')
  }

  /** Nothing while the page restarts. */
  read = (): Promise<Screen | undefined> => {
    this.now += LOOK_MS
    return Promise.race([this.page.evaluate(readScreen).catch(() => undefined), pause(5000, undefined, { ref: false })])
  }

  waitUntil = async (isThere: (screen?: Screen) => boolean, limitMs: number) => {
    for (const deadline = this.now + limitMs; this.now < deadline; await pause(LOOK_MS))
      if (isThere(await this.read())) return true
    return false
  }

  /** Moves the clocks of the page and of the service on. Timers stay as they are. */
  passTime = async (seconds: number) => {
    this.clockShift += seconds
    this.service.shiftClock(this.clockShift)
    await this.page.evaluate(shiftDate(seconds))
  }

  press = async (...keys: string[]) => {
    for (const key of keys) {
      if (key === 'ok') await waitUntilOkIsHeard(this.page).catch(() => {})
      await this.page.keyboard.press(REMOTE[key] ?? key)
      await pause(key === 'ok' || key === 'back' ? 250 : 130)
    }
  }

  /** Waits until the remote control's focus is there, and presses OK; on a phone it taps. */
  choose = async (testId: string | RegExp, presses = 1) => {
    const element = this.page.getByTestId(testId).filter({ visible: true }).last()
    if (this.device === 'phone') return element.tap()
    await this.expectFocus(testId)
    for (let count = 0; count < presses; count++) await this.press('ok')
  }

  expectFocus = async (name: string | RegExp) => {
    const isIt = (focus: string) => (typeof name === 'string' ? focus === name : name.test(focus))
    if (!(await this.waitUntil(screen => isIt(screen?.focus ?? ''), CONTROL_MS)))
      throw new Error(`The focus isn't on ${name} but on "${(await this.read())?.focus.slice(0, 40)}"`)
  }

  tapText = (text: string | RegExp) => this.page.getByText(text, { exact: true }).filter({ visible: true }).last().tap()

  /** The device's Back. */
  back = async () => {
    if (this.device === 'tv') return this.press('back')
    await this.page.evaluate(() => history.state !== null && history.back()).catch(() => {})
    await pause(300)
  }

  screenshot = (path: string) => this.page.screenshot({ path, timeout: 20_000 }).catch(() => undefined)

  close = () => this.context.close().catch(() => {})
}
