import { mkdir } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { type LocalService, startLocalService } from '../local-service/startLocalService'
import { requireChromium } from '../scripts/chromium'
import { SERVICE_PLACEHOLDER } from '../scripts/exportBundles'
import { buildWeb } from './buildWeb'
import { serveFolder } from './serveFolder'

export type Device = 'tv' | 'tablet' | 'phone'

const SCREENS = {
  tv: { viewport: { width: 1280, height: 720 } },
  tablet: { viewport: { width: 1180, height: 820 }, hasTouch: true, isMobile: true },
  phone: { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true, deviceScaleFactor: 2 },
}

/** Keys of a remote control, as the keyboard plays them. Every other key goes by its keyboard name. */
const REMOTE = {
  up: 'ArrowUp',
  down: 'ArrowDown',
  left: 'ArrowLeft',
  right: 'ArrowRight',
  ok: 'Enter',
  back: 'Escape',
}

const SCREENSHOTS = join(tmpdir(), 'screenshots')

export interface OpenOptions {
  /** Further choices of the address, such as `{ launcher: '1' }`. */
  query?: Record<string, string>
  /** The size of the window, where the device's usual one won't do. */
  viewport?: { width: number; height: number }
}

/** Somebody in front of a device, with storage of their own. */
export interface Viewer {
  page: Page
  /** What the page has reported as an error so far: console messages and uncaught exceptions. */
  errors: string[]
  /** Presses one key after the other, such as `press('down', 'down', 'ok')`. */
  press(...keys: (keyof typeof REMOTE | (string & {}))[]): Promise<void>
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

/** Starts the built application with a service and a browser of its own, all on free ports. */
export const startApplication = async (): Promise<Application> => {
  const folder = await buildWeb()
  const service = await startLocalService({ port: 0 })
  const server = await serveFolder(folder, SERVICE_PLACEHOLDER, service.url)
  const browser = await chromium.launch({ executablePath: await requireChromium() })

  return {
    url: server.url,
    service,

    open: async (device, { query = {}, viewport } = {}) => {
      const context = await browser.newContext({ ...SCREENS[device], ...(viewport && { viewport }) })
      const page = await context.newPage()
      const errors: string[] = []
      page.on('console', message => {
        if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`)
      })
      page.on('pageerror', error => errors.push(error.stack ?? error.message))
      await page.goto(`${server.url}/?${new URLSearchParams({ device, ...query })}`)
      await page.locator('#root > *').first().waitFor({ state: 'attached' })

      return {
        page,
        errors,
        press: async (...keys) => {
          for (const key of keys) await page.keyboard.press(REMOTE[key as keyof typeof REMOTE] ?? key)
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
