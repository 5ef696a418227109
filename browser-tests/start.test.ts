import { afterAll, describe, expect, it } from 'vitest'
import { DEMO_BOX_MAC } from '../local-service/state/demoBox'
import { type Device, startApplication, type Viewer, waitFor } from './harness'
import { readUsername } from './signIn/steps'

const application = await startApplication()
afterAll(application.close)

describe.concurrent('the start', () => {
  it.each<Device>(['tv', 'tablet', 'phone'])('leads to the sign-in on a new %s', async device => {
    const viewer = await application.open(device, { screen: 'AuthenticateScreen' })
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it('signs the demo box in by itself, and no other device of the same browser', async () => {
    const viewer = await application.open('tv', { query: { launcher: '1', mac: DEMO_BOX_MAC }, screen: 'BaseScreen' })
    expect(await readUsername(viewer)).toBe('alex')

    // The box has no e-mail address and password to offer: after a sign-out it signs itself in again.
    await viewer.page.evaluate(() => lumo.appStore.loginStore.logoutUser(false, false))
    await viewer.expectScreen('BaseScreen')
    expect(await readUsername(viewer)).toBe('alex')
    expect(viewer.errors).toEqual([])

    await viewer.page.goto(application.url)
    await viewer.expectScreen('AuthenticateScreen')
    await viewer.close()
  })

  it('keeps a viewer signed in over a restart, and returns to the sign-in when the login is lost', async () => {
    const viewer = await application.open('phone', { account: 'robin', flags: { QEL_REFRESH_HS: true } })
    await viewer.page.reload()
    await viewer.expectScreen('BaseScreen')
    expect(await readUsername(viewer)).toBe('robin')
    expect(await viewer.page.evaluate(() => lumo.store.config.featureFlags.QEL_REFRESH_HS)).toBe(true)

    await viewer.page.evaluate(() => lumo.appStore.loginStore.logoutUser(false, false))
    await viewer.expectScreen('AuthenticateScreen')
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })
})

describe.concurrent('moving around', () => {
  const readLink = ({ page }: Viewer) => page.evaluate(() => lumo.navigationServices.getCurrentRoute()?.params)

  it('opens pages from the tab bar, each once, and hides the bar on other screens', async () => {
    const viewer = await application.open('phone', { account: 'alex' })
    const tabs = viewer.page.getByTestId(/^BottomMenu_/)
    const home = await readLink(viewer)
    await tabs.nth(2).tap()
    await waitFor(async () => expect(await readLink(viewer)).not.toEqual(home))
    await tabs.first().tap()
    await waitFor(async () => expect(await readLink(viewer)).toEqual(home))
    expect(await viewer.page.evaluate(() => lumo.navigationServices.canGoBack())).toBe(false)

    const readLitTabs = () =>
      tabs.evaluateAll(elements =>
        elements
          .filter(({ firstElementChild: tab }) => tab && getComputedStyle(tab).opacity === '1')
          .map(tab => tab.textContent),
      )
    await tabs.nth(1).tap()
    await viewer.expectScreen('EPGScreen')
    await waitFor(async () => expect(await readLitTabs()).toEqual(['Guide']))

    await viewer.navigate('DevtoolsScreen')
    await viewer.page.getByTestId('Bottom').waitFor({ state: 'detached' })
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it('follows the keys that act on every screen, except on service screens', async () => {
    const viewer = await application.open('tv', { account: 'alex' })
    const home = await readLink(viewer)
    await viewer.page.waitForFunction(() => lumo.store.player.isPlaying)
    await viewer.press('t')
    await viewer.expectScreen('PlayerScreen')
    await viewer.press('m')
    await viewer.expectScreen('BaseScreen')
    expect(await readLink(viewer)).toEqual(home)

    await viewer.press('d')
    await viewer.expectScreen('DevtoolsScreen')
    await viewer.press('m', 't', 'PageUp', 'g', 's')
    await viewer.expectScreen('DevtoolsScreen')
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })
})
