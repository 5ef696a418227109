import { afterAll, afterEach } from 'vitest'
import { type Application, type Device, type OpenOptions, startApplication, type Viewer } from './harness'

/**
 * Starts the application for a file whose tests run one after the other. After each test, its windows are closed and
 * the service is reset.
 */
export const setUpApplication = async (): Promise<Application> => {
  const application = await startApplication()
  const viewers: Viewer[] = []

  afterEach(async () => {
    await Promise.all(viewers.splice(0).map(viewer => viewer.close()))
    application.service.reset()
  })
  afterAll(() => application.close())

  return {
    ...application,
    open: async (device, options) => {
      const viewer = await application.open(device, options)
      viewers.push(viewer)
      return viewer
    },
  }
}

/** Like `setUpApplication`, with `alex` signed in unless a test names another account. */
export const setUpSignedIn = async () => {
  const { service, open } = await setUpApplication()
  return { service, open: (device: Device, options?: OpenOptions) => open(device, { account: 'alex', ...options }) }
}
