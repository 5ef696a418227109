import { afterAll, describe, expect, it } from 'vitest'
import { type Device, startApplication, waitFor } from '../harness'
import { COLUMNS, findCutOff, openDevtools } from './tools'

const application = await startApplication()
afterAll(application.close)

describe.concurrent.each<Device>(['phone', 'tablet'])('the developer tools on a %s', device => {
  it('open by touch, and close by their back button', async () => {
    const viewer = await openDevtools(application, device, { query: { os: 'ios' } })
    for (const title of COLUMNS.flat()) {
      await viewer.page.getByText(title, { exact: true }).first().tap()
      await viewer.page.getByText('DevTools', { exact: true }).waitFor({ state: 'hidden' })
      expect(await findCutOff(viewer), title).toEqual([])
      await viewer.page.getByText('< Back').last().tap()
      await viewer.page.getByText('DevTools', { exact: true }).waitFor()
    }
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it("close by the browser's Back, which leaves the application only from its first screen", async () => {
    const { page, close, expectScreen } = await openDevtools(application, device)
    const { url } = application
    for (const title of ['Set ZS', 'Logs']) {
      await page.getByText(title, { exact: true }).tap()
      await page.getByText('DevTools', { exact: true }).waitFor({ state: 'hidden' })
      await page.evaluate(() => history.back())
      await page.getByText('DevTools', { exact: true }).waitFor()
      await page.waitForFunction(() => history.state !== null)
      expect(page.url()).toContain(url)
    }
    await page.evaluate(() => history.back())
    await expectScreen('AuthenticateScreen')
    await page.waitForFunction(() => history.state !== null)
    await page.evaluate(() => history.back())
    await page.waitForURL('about:blank')
    await close()
  })

  it('keep their width when a keyboard makes the window lower', async () => {
    const { page, close } = await openDevtools(application, device)
    const { width = 0 } = page.viewportSize() ?? {}
    await page.setViewportSize({ width, height: 400 })
    await waitFor(async () =>
      expect(await page.locator('#root').boundingBox()).toEqual({ x: 0, y: 0, width, height: 400 }),
    )
    await close()
  })
})
