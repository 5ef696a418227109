import { expect, it } from '@jest/globals'
import { screen } from '@testing-library/react-native'
import { device } from '../harness/device'
import { moveFocusTo, press, waitForFocus } from '../harness/remote'
import { getApplication, renderApplication, waitForScreen } from '../harness/renderApplication'
import { system } from '../harness/standIns/system'

it('opens the home page, another page from the menu, leaves with Back, and guards a locked channel’s details', async () => {
  await renderApplication({ account: 'alex', screen: 'BaseScreen' })
  await screen.findByText('On now')
  await waitForFocus('maxiPlay')

  await press('up', 'right', 'right', 'ok')
  await screen.findByText('Praised by viewers')
  await screen.findByTestId('focusedCard')
  expect(getApplication().store.currentPageLink).toBe('films_page')

  await press('back')
  await waitForFocus('topMenu')
  await press('back')
  await waitForFocus('maxiPlay')
  await press('back')
  await waitForFocus('topMenu')
  await press('back')
  if (device.isAndroid) {
    await waitForScreen('ExitPopup')
    await press('back')
    await waitForFocus('topMenu')
  } else expect(system.hasLeftApplication).toBe(true)

  // Below every rating, so that the channel is locked whatever it shows.
  getApplication().store.session.ageRestrictionLevel = -1
  await moveFocusTo('maxiInfo')
  await press('ok')
  await waitForScreen('EnterPinPopup')
  await waitForFocus('numeric_5')
  await press('back')
  await waitForScreen('BaseScreen')
  await waitForFocus('maxiInfo')
})
