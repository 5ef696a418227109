import assert from 'node:assert/strict'
import { mkdir } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as pause } from 'node:timers/promises'
import { chromium, type Page } from 'playwright-core'
import type { Flags } from '../integration'
import { type LocalService, startLocalService } from '../local-service/startLocalService'
import { requireChromium } from '../scripts/chromium'
import { SERVICE_PLACEHOLDER } from '../scripts/exportBundles'
import { readClockShift, shiftDate } from '../scripts/testClock'
import type { RouteParams } from '../src/navigation/RouteParams'
import type { ScreenName } from '../src/navigation/Screens'
import type { DebugHandle } from '../src/shell/start/debugHandle'
import { buildWeb } from './buildWeb'
import { serveFolder } from './serveFolder'

declare global {
  /** The application's stores, for functions that run in the page: `page.evaluate(() => lumo.store.homePageLink)`. */
  const lumo: DebugHandle
}

export type Device = 'tv' | 'tablet' | 'phone'

const SCREENS = {
  tv: { viewport: { width: 1280, height: 720 } },
  tablet: { viewport: { width: 1180, height: 820 }, hasTouch: true, isMobile: true },
  phone: { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true, deviceScaleFactor: 2 },
}

/** Keyboard keys for the remote control's. Other keys are passed by their keyboard name. */
const REMOTE = {
  up: 'ArrowUp',
  down: 'ArrowDown',
  left: 'ArrowLeft',
  right: 'ArrowRight',
  ok: 'Enter',
  back: 'Escape',
}

/** Only ends a wait that would never end. */
const TIMEOUT_MS = 60_000

const SCREENSHOTS = join(tmpdir(), 'screenshots')

/** What a device has stored once its viewer has closed the television's welcome popup. */
export const RETURNING_VIEWER = { 'qel/persistedString/welcome_popup_appeared': 'shown' }

export interface OpenOptions {
  /** Signs this demo account in, such as `alex`, without going through the sign-in screens. */
  account?: string
  /** Feature flags on top of the local ones, such as `{ LOGIN_METHOD: 'PIN_LOGIN' }`. They outlast a reload. */
  flags?: Partial<Flags>
  /**
   * Waits until this screen is in front and the splash has gone. With an account it is the home page by default;
   * `false`, or no account, waits for no screen.
   */
  screen?: ScreenName | false
  /** Written into the local storage before the account signs in. By default, that the welcome popup was shown. */
  stored?: Record<string, string>
  /** Moves the page's clock, to match `service.shiftClock`. */
  clockShiftSeconds?: number
  /** Extra query parameters, such as `{ launcher: '1' }`. */
  query?: Record<string, string>
  /** The size of the window, where the device's usual one won't do. */
  viewport?: { width: number; height: number }
  /** Pixels per point, where the device's usual ratio costs too much time. */
  pixelRatio?: number
  /** Opens this file of pages/ in place of the application, such as `focusRules`. */
  testPage?: string
}

/** One browser window with its own storage. */
export interface Viewer {
  page: Page
  /** What the page has reported as an error so far: console messages and uncaught exceptions. */
  errors: string[]
  /** Presses keys, such as `press('down', 'down', 'ok')`, and before and after each waits until the page has rendered. */
  press(...keys: (keyof typeof REMOTE | (string & {}))[]): Promise<void>
  /** Waits until the focus is on the element with this test id or, if it has none, this text. */
  expectFocusOn(name: string): Promise<void>
  /** Waits until this screen is in front and the splash has gone. */
  expectScreen(name: ScreenName): Promise<void>
  /** Opens a route directly and waits for it. The parameters must be plain data. */
  navigate<Name extends ScreenName>(name: Name, params?: RouteParams<Name>): Promise<void>
  /** Saves a picture and gives its path. */
  screenshot(name: string): Promise<string>
  close(): Promise<void>
}

export interface Application {
  url: string
  /** The service behind it, where tests look at requests, cause faults and move the time. */
  service: LocalService
  /** Opens the application in a window of its own, and waits until it has drawn something. */
  open(device: Device, options?: OpenOptions): Promise<Viewer>
  close(): Promise<void>
}

/** Repeats `check` until it passes. Unlike Vitest's own waits, it works in concurrent tests and in plain scripts. */
export const waitFor = async <Result>(check: () => Result): Promise<Awaited<Result>> => {
  const deadline = performance.now() + TIMEOUT_MS
  while (true) {
    try {
      return await check()
    } catch (error) {
      if (performance.now() > deadline) throw error
      await pause(20)
    }
  }
}

/** Waits for a few frames in a row in which no element is added or removed. Counts frames, so any speed will do. */
const waitForRender = (page: Page, quietFrames: number) =>
  page.evaluate(async quietFrames => {
    let quiet = 0
    const observer = new MutationObserver(() => {
      quiet = 0
    })
    observer.observe(document.body, { subtree: true, childList: true })
    // The limit is for pages that change in every frame.
    for (let frame = 0; quiet < quietFrames && frame < 60; frame++) {
      quiet++
      await new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))
    }
    observer.disconnect()
  }, quietFrames)

/** What has just come to the front hears OK only a moment later, and a screen only once it has the focus. */
export const waitUntilOkIsHeard = (page: Page) =>
  page.waitForFunction(() => {
    if (!('lumo' in globalThis)) return true
    const { isOkHeard, hasHadFocus, canReceiveFocus } = lumo.focusRegistry
    return isOkHeard() && (hasHadFocus() || !canReceiveFocus())
  })

const readFocus = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement
    return element === document.body ? undefined : (element?.getAttribute('data-testid') ?? element?.textContent)
  })

const waitForScreen = async (page: Page, name: ScreenName) => {
  const readScreen = () => page.evaluate(() => 'lumo' in globalThis && lumo.navigationServices.getCurrentScreen())
  await waitFor(async () => assert.equal(await readScreen(), name))
}

const expectScreen = async (page: Page, name: ScreenName) => {
  await waitForScreen(page, name)
  await page.getByTestId('Splash').waitFor({ state: 'detached' })
}

/** Each window is a new device, and a closed one goes on counting. Households that are meant to be at a limit stay so. */
export const makeRoomForDevice = ({ state }: LocalService, username: string) => {
  const household = [...state.users.values()].find(user => user.username === username)?.household
  if (!household) return
  if (household.devices.size < household.devicesLimit) household.devicesLimit += 1
  if (household.concurrentLimit > 1) household.concurrentLimit += 1
}

/** Signs in as the form does, and lets the initial screen choose the way on. */
export const signIn = async (page: Page, username: string, stored: Record<string, string>) => {
  await page.waitForFunction(() => 'lumo' in globalThis && lumo.store.appStoreState === 'LOADED')
  await page.evaluate(
    async ({ username, stored }) => {
      for (const [key, value] of Object.entries(stored)) lumo.localStorage.setItem(key, value)
      await lumo.appStore.loginStore.userLogin({ form: { username, password: 'demo' } })
      if (lumo.appStore.loginStore.isAnonymous) throw new Error(`${username} could not sign in`)
      lumo.navigationServices.replaceRoot('InitialScreen')
    },
    { username, stored },
  )
}

export const toFlagQuery = (flags: Partial<Flags>) =>
  Object.fromEntries(Object.entries(flags).map(([name, value]) => [`flag.${name}`, JSON.stringify(value)]))

/** Starts the built application with a service and a browser of its own, all on free ports. */
export const startApplication = async (): Promise<Application> => {
  const folder = await buildWeb()
  const [service, browser] = await Promise.all([
    startLocalService({ port: 0 }),
    chromium.launch({ executablePath: await requireChromium() }),
  ])
  const server = await serveFolder(folder, SERVICE_PLACEHOLDER, service.url)

  return {
    url: server.url,
    service,

    open: async (device, options = {}) => {
      const { query = {}, viewport, testPage, account, flags = {}, stored = RETURNING_VIEWER } = options
      const { screen = account ? 'BaseScreen' : false } = options
      const context = await browser.newContext({
        ...SCREENS[device],
        ...(viewport && { viewport }),
        ...(options.pixelRatio && { deviceScaleFactor: options.pixelRatio }),
      })
      context.setDefaultTimeout(TIMEOUT_MS)
      const clockShift = readClockShift() + (options.clockShiftSeconds ?? 0)
      if (clockShift) await context.addInitScript(shiftDate(clockShift))
      const page = await context.newPage()
      const errors: string[] = []
      page.on('console', message => {
        if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`)
      })
      page.on('pageerror', error => errors.push(error.stack ?? error.message))
      await page.goto(
        `${server.url}/${testPage ? `${testPage}.html` : ''}?${new URLSearchParams({ device, ...toFlagQuery(flags), ...query })}`,
      )
      await page.locator('#root > *').first().waitFor({ state: 'attached' })
      if (account) {
        makeRoomForDevice(service, account)
        await signIn(page, account, stored)
      }
      if (screen) await expectScreen(page, screen)

      return {
        page,
        errors,
        press: async (...keys) => {
          // What has just appeared gets its focus when it has been laid out, a frame or two later.
          await waitForRender(page, 3).catch(() => {})
          for (const key of keys) {
            if (key === 'ok') await waitUntilOkIsHeard(page).catch(() => {})
            await page.keyboard.press(REMOTE[key as keyof typeof REMOTE] ?? key)
            // A key may also reload the page, which ends the wait.
            await waitForRender(page, key === 'ok' || key === 'back' ? 3 : 1).catch(() => {})
          }
        },
        expectFocusOn: async name => {
          await waitFor(async () => assert.equal(await readFocus(page), name))
        },
        expectScreen: name => expectScreen(page, name),
        navigate: async (name, params) => {
          await page.evaluate(`lumo.navigationServices.navigate('${name}', ${JSON.stringify(params)})`)
          await waitForScreen(page, name)
        },
        screenshot: async name => {
          await mkdir(SCREENSHOTS, { recursive: true })
          const path = join(SCREENSHOTS, `${name}.png`)
          await page.screenshot({ path })
          return path
        },
        close: () => context.close(),
      }
    },

    close: async () => {
      await browser.close()
      await Promise.all([server.close(), service.close()])
    },
  }
}
