import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { type BrowserContext, chromium, type Page } from 'playwright-core'
import { makeRoomForDevice, RETURNING_VIEWER, signIn } from '../../browser-tests/harness'
import { serveFolder } from '../../browser-tests/serveFolder'
import { startLocalService } from '../../local-service/startLocalService'
import { requireChromium } from '../../scripts/chromium'
import { SERVICE_PLACEHOLDER } from '../../scripts/exportBundles'
import { buildApplication, buildPage } from './build'

export const SLOWDOWN = 6

/** `timeUntil` evaluates texts, which the application's own policy forbids. */
const DEVICE = { bypassCSP: true }

/** With its script in a file of its own, as the application has it: the browser compiles that while it arrives. */
const addEmptyApplication = async (folder: string) => {
  const [, page = '', script = ''] = /^(.*?)<script>(.*)<\/script>$/s.exec(await buildPage('empty.tsx')) ?? []
  await writeFile(join(folder, 'empty.js'), script)
  await writeFile(join(folder, 'empty.html'), `${page}<script src="/empty.js" defer></script>`)
}

/**
 * Milliseconds from the start of the page's load until each of the conditions first holds there. It asks for no frames,
 * which would slow the page down.
 */
export const timeUntil = async (page: Page, conditions: string[]): Promise<number[]> => {
  const checks = conditions.map((condition, step) => `(reached[${step}] ||= (${condition}) && performance.now())`)
  const allReached = `(globalThis.reached ??= []) && [${checks}].every(Boolean) && reached`
  return (await page.waitForFunction<number[]>(allReached, undefined, { polling: 40, timeout: 120_000 })).jsonValue()
}

export const timeFirstPaint = async (page: Page): Promise<number> => {
  const paint = `performance.getEntriesByName('first-contentful-paint')[0]?.startTime`
  return (await page.waitForFunction<number>(paint, undefined, { polling: 100, timeout: 120_000 })).jsonValue()
}

/**
 * Serves the release build, an empty application of the same libraries and the local service to a browser with the
 * speed of a set-top box.
 */
export const startSlowBox = async ({ channelCount }: { channelCount?: number } = {}) => {
  const folder = await buildApplication()
  await addEmptyApplication(folder)
  const service = await startLocalService({ port: 0, channelCount })
  const server = await serveFolder(folder, SERVICE_PLACEHOLDER, service.url)
  const browser = await chromium.launch({ executablePath: await requireChromium() })

  /** Loads a path on a device that was never used, or on the given one. Closing the page switches it off. */
  const load = async (path: string, device?: BrowserContext) => {
    const page = await (device ? device.newPage() : browser.newPage(DEVICE))
    await page.setViewportSize({ width: 1280, height: 720 })
    // The browser's process for this origin starts now, and its start counts for neither the floor nor the application.
    await page.goto(`${server.url}/icon.svg`)
    const session = await page.context().newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    await page.goto(server.url + path, { waitUntil: 'commit' })
    return page
  }

  return {
    service,
    load,
    newDevice: () => browser.newContext(DEVICE),

    /** Signs the demo viewer in at full speed, and waits for the home page with its channel running. */
    openHome: async (device: BrowserContext) => {
      const page = await device.newPage()
      makeRoomForDevice(service, 'alex')
      await page.goto(server.url)
      await signIn(page, 'alex', RETURNING_VIEWER)
      await page.getByTestId('rail').first().waitFor()
      await page.waitForFunction(() => document.querySelector('video')?.currentTime)
      return page
    },

    /** Milliseconds until the empty application's first paint. Alternate it with what is measured against it. */
    timeFloor: async (device?: BrowserContext) => {
      const page = await load('/empty.html', device)
      return timeFirstPaint(page).finally(() => page.close())
    },

    close: async () => {
      await browser.close()
      await Promise.all([server.close(), service.close()])
    },
  }
}
