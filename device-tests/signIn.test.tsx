import { expect, it } from '@jest/globals'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { isTV } from '../src/platform/device'
import { device } from './harness/device'
import { moveFocusTo, press, waitForFocus } from './harness/remote'
import { getApplication, renderApplication, settle, waitForScreen } from './harness/renderApplication'
import { androidModules } from './harness/standIns/androidModules'

const choose = async (...names: string[]) => {
  for (const name of names) {
    if (isTV) {
      await moveFocusTo(name)
      await press('ok')
    } else fireEvent.press(await screen.findByText(name))
    await settle()
  }
}

const typeOnTelevision = async () => {
  await waitForFocus('t')
  await choose(...'operator', '@lumo.example')
  await waitForFocus('signInNextButton')
  await press('ok')
  await waitForFocus('t')
  await choose(...'demo', 'signInNextButton')
}

const typeOnPhone = async () => {
  fireEvent.changeText(await screen.findByTestId('emailAddressInput'), 'operator@lumo.example')
  fireEvent.changeText(screen.getByTestId('passwordInput'), 'demo')
  await settle()
  fireEvent(screen.getByTestId('passwordInput'), 'submitEditing')
}

const waitForViewer = () => waitFor(() => expect(getApplication().appStore.loginStore.isAnonymous).toBe(false))

it("signs in with the operator's form, which Android signs natively", async () => {
  await renderApplication({ flags: { LOGIN_FORM_TYPE: 'SSO' } })
  await choose(isTV ? 'signInButton' : 'Sign in')
  await (isTV ? typeOnTelevision() : typeOnPhone())
  await waitForScreen('AuthenticateServicesScreen')
  const algorithms = androidModules.AndroidSigner.sign.mock.calls.map(call => call[2])
  expect(algorithms).toEqual(device.isAndroid ? ['SHA256withRSA'] : [])

  await choose('ID: LUMO-HOME / Home')
  await waitForViewer()
  await waitForScreen('BaseScreen')
})
