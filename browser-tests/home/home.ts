import { afterAll, afterEach, beforeAll, expect } from 'vitest'
import { type Application, type Device, type OpenOptions, startApplication, type Viewer, waitFor } from '../harness'

/** Starts the application for a test file, and gives every test a fresh service. */
export const setUpHome = () => {
  let application: Application
  let viewer: Viewer | undefined

  beforeAll(async () => {
    application = await startApplication()
  })
  afterEach(async () => {
    await viewer?.close()
    application.service.reset()
  })
  afterAll(() => application.close())

  return {
    getService: () => application.service,
    open: async (device: Device, options?: OpenOptions) => {
      viewer = await application.open(device, { account: 'alex', ...options })
      return viewer
    },
  }
}

export const expectPage = ({ page }: Viewer, link: string) =>
  waitFor(async () => expect(await page.evaluate(() => lumo.store.currentPageLink)).toBe(link))

export const expectPlayer = (
  { page }: Viewer,
  state: Partial<Record<'isPlaying' | 'isPlayerVisible' | 'hasSound', boolean>>,
) =>
  waitFor(async () => {
    const player = await page.evaluate(() => {
      const { isPlaying, isPlayerVisible, volume } = lumo.store.player
      return { isPlaying, isPlayerVisible, hasSound: volume > 0 }
    })
    expect(player).toMatchObject(state)
  })

export const setVisibility = ({ page }: Viewer, state: 'hidden' | 'visible') =>
  page.evaluate(state => {
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)
