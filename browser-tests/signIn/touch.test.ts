import { afterAll, afterEach, expect, it } from 'vitest'
import { findText, tapText } from '../elements'
import { type Device, startApplication, type Viewer, waitFor } from '../harness'
import { readUsername, submitForm } from './steps'

const application = await startApplication()
afterAll(application.close)
afterEach(application.service.reset)

const OTHER_FAILURE = 'That didn’t work. Please try again.'
const WRONG_PASSWORD = /^The e-mail address or the password isn’t right/

const openForm = async (device: Device, flags = {}) => {
  const viewer = await application.open(device, { screen: 'AuthenticateScreen', flags })
  await tapText(viewer, 'Sign in')
  return viewer
}

/** Waits for the error banner and removes it. */
const expectBanner = async ({ page }: Viewer) => {
  await page.waitForFunction(() => lumo.errorStore.lastVisibleError?.type === 'ActionCanNotBeCompleted')
  await page.evaluate(() => lumo.errorStore.removeLastError())
}

it('reports refused accounts and failing requests, and then signs in', async () => {
  const viewer = await openForm('phone')
  await submitForm(viewer, 'suspended')
  await findText(viewer, OTHER_FAILURE)
  await submitForm(viewer, 'alex', 'wrong')
  await findText(viewer, WRONG_PASSWORD)

  await tapText(viewer, 'Reset your password')
  await tapText(viewer, 'Send the link')
  await findText(viewer, 'That doesn’t look like an e-mail address.')
  const answerAgain = application.service.addFault({ action: 'ssoadapterprofile/invoke', drop: true })
  await viewer.page.getByTestId('forgotPasswordInput').fill('alex@lumo.example')
  await tapText(viewer, 'Send the link')
  await expectBanner(viewer)
  answerAgain()
  // A day later the session of a viewer who hasn't signed in has run out.
  application.service.expireSessions()
  await tapText(viewer, 'Send the link')
  await findText(viewer, 'Check your e-mail')
  await tapText(viewer, 'Continue')

  // This request comes after the form has left for the loading page.
  application.service.addFault({ action: 'apptoken/add', code: '1', times: 3 })
  await tapText(viewer, 'Sign in')
  await submitForm(viewer, 'alex')
  await expectBanner(viewer)
  await viewer.expectScreen('AuthenticateScreen')

  await tapText(viewer, 'Sign in')
  await submitForm(viewer, 'unsupported')
  await findText(viewer, 'This device couldn’t be added to your account.')
  await viewer.expectScreen('AuthenticateScreen')

  // The form is sent again as it is: its message goes, and the button stays under the finger.
  await tapText(viewer, 'Sign in')
  application.service.addFault({ action: 'ottuser/login', code: '1', times: 1 })
  await submitForm(viewer, 'alex')
  await findText(viewer, OTHER_FAILURE)
  await submitForm(viewer, 'alex')
  await viewer.expectScreen('BaseScreen')
  expect(await readUsername(viewer)).toBe('alex')
  await viewer.close()
})

it('brings a viewer back who has left before the sign-in is refused', async () => {
  const viewer = await openForm('phone', { OTT_LOGIN: true })
  await submitForm(viewer, 'alex', 'wrong')
  await expectBanner(viewer)
  await viewer.expectScreen('AuthenticateScreen')

  await tapText(viewer, 'Sign in')
  await submitForm(viewer, 'alex')
  await viewer.expectScreen('BaseScreen')
  expect(await readUsername(viewer)).toBe('alex')
  await viewer.close()
})

it("never offers the previous account's services, and needs no choice for a single one", async () => {
  const viewer = await openForm('tablet', { LOGIN_FORM_TYPE: 'SSO' })
  await submitForm(viewer, 'operator')
  const removeFault = application.service.addFault({ action: 'ottuser/login', code: '1' })
  await tapText(viewer, 'ID: LUMO-HOME / Home')
  await expectBanner(viewer)
  await viewer.page.getByTestId('fullScreenSpinner').waitFor({ state: 'detached' })
  removeFault()
  await viewer.page.getByTestId('headerBack').tap()

  await tapText(viewer, 'Sign in')
  await submitForm(viewer, 'operator', 'wrong')
  await findText(viewer, WRONG_PASSWORD)
  await submitForm(viewer, 'operator-none')
  await findText(viewer, OTHER_FAILURE)
  await submitForm(viewer, 'operator-one')
  await viewer.expectScreen('BaseScreen')
  await viewer.close()
})

it('keeps the chosen language over a restart', async () => {
  const viewer = await application.open('phone', { screen: 'AuthenticateScreen' })
  await tapText(viewer, 'English')
  await tapText(viewer, 'Deutsch')
  await findText(viewer, 'Anmelden')
  await viewer.page.reload()
  await findText(viewer, 'Anmelden')
  expect(viewer.errors).toEqual([])
  await viewer.close()
})

it('fills the window again when a turned phone is turned back', async () => {
  const { page, close } = await application.open('phone', { screen: 'AuthenticateScreen' })
  const { width = 0, height = 0 } = page.viewportSize() ?? {}
  const root = page.locator('#root')
  await page.setViewportSize({ width: height, height: width })
  await waitFor(async () => expect((await root.boundingBox())?.height).toBeCloseTo(width))
  await page.setViewportSize({ width, height })
  await waitFor(async () => expect(await root.boundingBox()).toEqual({ x: 0, y: 0, width, height }))
  await close()
})
