import { afterAll, describe, expect, it } from 'vitest'
import { findText } from '../elements'
import { startApplication, waitFor } from '../harness'
import { clickKeys, expectTyped, readUsername } from './steps'

const application = await startApplication()
afterAll(application.close)

const openWelcome = async (flags = {}) => {
  const viewer = await application.open('tv', { screen: 'AuthenticateScreen', flags })
  await viewer.expectFocusOn('signInButton')
  return viewer
}

describe('signing in on a television', () => {
  it('types with the remote control, reports a wrong password, and stays signed in over a restart', async () => {
    const viewer = await openWelcome()
    await viewer.press('ok')
    await viewer.expectFocusOn('t')
    await viewer.press('up', 'up')
    await viewer.expectFocusOn('signInPrevButton')
    await viewer.press('down', 'left')
    await viewer.expectFocusOn('0')
    await viewer.press('ok', 'Backspace')
    await clickKeys(viewer, [...'alex@x', '@lumo.example'])
    await expectTyped(viewer, 'alex@lumo.example')
    await viewer.expectFocusOn('signInNextButton')

    await viewer.press('ok')
    await viewer.expectFocusOn('t')
    await clickKeys(viewer, ['caps', 'd'])
    await expectTyped(viewer, 'D')
    await clickKeys(viewer, ['!#%', '?'])
    await expectTyped(viewer, '· ?')
    await viewer.press('down', 'right')
    await viewer.page.getByTestId('é').waitFor()
    await viewer.press('up', 'ok')
    await expectTyped(viewer, '· · é')
    await viewer.press('7')
    await expectTyped(viewer, '· · · 7')
    await clickKeys(viewer, ['Show password'])
    await expectTyped(viewer, 'D?é7')
    await clickKeys(viewer, ['English', 'signInNextButton'])
    await viewer.expectScreen('DialogPopup')
    await viewer.expectFocusOn('backButton')
    await viewer.press('ok')
    await viewer.expectFocusOn('t')
    await expectTyped(viewer, 'D?é7')

    await viewer.press('back')
    await expectTyped(viewer, 'alex@lumo.example')
    await clickKeys(viewer, ['signInNextButton', ...'demo', 'signInNextButton'])
    await viewer.expectScreen('BaseScreen')
    await viewer.page.reload()
    await viewer.expectScreen('BaseScreen')
    expect(await readUsername(viewer)).toBe('alex')
    await viewer.close()
  })

  it('sends one link after a wrong password, however often OK is pressed', async () => {
    const viewer = await openWelcome()
    const isLinkRequest = (request: object) => JSON.stringify(request).includes('Reset Password')
    const countLinks = () => application.service.requests.filter(isLinkRequest).length
    const linksBefore = countLinks()
    await viewer.press('ok')
    await viewer.expectFocusOn('t')
    await clickKeys(viewer, ['a', '@lumo.example', 'signInNextButton', 'x', 'signInNextButton'])
    await viewer.expectFocusOn('backButton')
    // Held until the next press.
    await viewer.page.route('**/ssoadapterprofile/**', () => {})
    await viewer.press('right', 'ok')
    await viewer.expectScreen('SignInEmailPasswordScreen')
    await viewer.page.keyboard.press('Enter')
    await viewer.page.unroute('**/ssoadapterprofile/**')
    await findText(viewer, 'a@lumo.example.')
    expect(countLinks() - linksBefore).toBe(1)
    await viewer.close()
  })

  it('takes the text from the computer’s keyboard, and deletes while a key is held', async () => {
    const viewer = await openWelcome()
    const { keyboard } = viewer.page
    await viewer.press('ok')
    await viewer.expectFocusOn('t')
    // Each of these letters is also a key of the remote control.
    await keyboard.type('Drop. Big times')
    await expectTyped(viewer, 'Drop. Big times')
    await viewer.press('ArrowDown')

    const hold = async (key: string, left: RegExp) => {
      await waitFor(async () => {
        await keyboard.down(key)
        expect(await viewer.page.getByTestId('signInTextInput').inputValue()).toMatch(left)
      })
      await keyboard.up(key)
    }
    await hold('Backspace', /^.{0,8}$/)
    await viewer.page.getByTestId('backspace').focus()
    await hold('Enter', /^$/)

    await keyboard.type('alex@lumo.example')
    await keyboard.press('Enter')
    await expectTyped(viewer, '')
    await keyboard.type('demo')
    await keyboard.press('Enter')
    await viewer.expectScreen('BaseScreen')
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it('changes the language, shows the sign-up link and resets a password', async () => {
    const viewer = await openWelcome()
    await viewer.press('up', 'ok')
    await viewer.expectFocusOn('English')
    await viewer.press('down', 'ok')
    await viewer.expectFocusOn('signInButton')

    await findText(viewer, 'Konto anlegen')
    await viewer.press('down', 'ok')
    await findText(viewer, 'lumo.example/join')
    await viewer.press('back')
    await viewer.expectFocusOn('signInButton')

    await viewer.press('down', 'down', 'down', 'ok')
    await viewer.expectFocusOn('t')
    await clickKeys(viewer, ['t', 'signInNextButton', '@lumo.example'])
    await viewer.press('ok')
    await findText(viewer, 't@lumo.example.')
    await waitFor(() => expect(JSON.stringify(application.service.requests)).toContain('Reset Password'))
    await viewer.expectFocusOn('Weiter')
    await viewer.press('ok')
    await viewer.expectFocusOn('signInButton')
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it('offers the services of an operator account; Back signs out, OK signs in', async () => {
    const viewer = await openWelcome({ LOGIN_FORM_TYPE: 'SSO' })
    const sendPassword = async () => {
      await clickKeys(viewer, ['signInNextButton', ...'demo', 'signInNextButton'])
      await viewer.expectFocusOn('ID: LUMO-HOME / Home')
    }
    await viewer.press('ok')
    await clickKeys(viewer, [...'operator', '@lumo.example'])
    await sendPassword()
    const firstToken = await viewer.page.evaluate(() => lumo.appStore.loginStore.zs)
    await viewer.press('back')
    await viewer.expectFocusOn('signInButton')
    await viewer.page.waitForFunction(
      token => lumo.appStore.isReady && ![token, ''].includes(lumo.appStore.loginStore.zs),
      firstToken,
    )

    await viewer.press('ok')
    await sendPassword()
    await viewer.press('down', 'ok')
    await viewer.expectScreen('BaseScreen')
    await viewer.close()
  })

  it('asks again for a code that did not come', async () => {
    const viewer = await openWelcome({ LOGIN_METHOD: 'PIN_LOGIN' })
    await viewer.page.route('**/oauth/device', route => route.abort())
    await viewer.press('ok')
    await viewer.page.getByTestId('retryCode').waitFor()
    await viewer.screenshot('device-code-failed')
    await viewer.page.unrouteAll()
    await viewer.press('up', 'ok')
    await viewer.page.getByTestId('userCode').filter({ hasText: '-' }).waitFor()
    await viewer.screenshot('device-code')
    await viewer.close()
  })

  it('signs in with a code entered elsewhere, and has a new code at each visit', async () => {
    const viewer = await openWelcome({ LOGIN_METHOD: 'PIN_LOGIN' })
    const shownCode = viewer.page.getByTestId('userCode').filter({ hasText: '-' })
    await viewer.press('ok')
    const firstCode = await shownCode.innerText()
    await viewer.press('back')
    await viewer.expectFocusOn('signInButton')
    await viewer.press('ok')
    const code = await shownCode.filter({ hasNotText: firstCode }).innerText()

    const body = new URLSearchParams({ code, username: 'robin', password: 'demo' })
    await fetch(`${application.service.url}/link`, { method: 'POST', body })
    await viewer.expectScreen('BaseScreen')
    expect(await readUsername(viewer)).toBe('robin')
    await viewer.close()
  })
})

it.each(['tv', 'phone'] as const)("signs a %s in at the operator's page", async device => {
  const viewer = await application.open(device, {
    screen: 'AuthenticateScreen',
    flags: { LOGIN_METHOD: 'EXTERNAL_LOGIN' },
  })
  const [operatorPage] = await Promise.all([
    viewer.page.context().waitForEvent('page'),
    viewer.page.getByText('Sign in', { exact: true }).click(),
  ])
  await operatorPage.locator('[name=username]').fill('alex')
  await operatorPage.locator('[name=password]').fill('demo')
  await Promise.all([operatorPage.waitForEvent('close'), operatorPage.evaluate(() => document.forms[0]?.submit())])
  await viewer.expectScreen('BaseScreen')
  expect(await readUsername(viewer)).toBe('alex')
  await viewer.close()
})
