import { expect, it } from '@jest/globals'
import { screen } from '@testing-library/react-native'
import { moveFocusTo, press, waitForFocus } from '../harness/remote'
import { getApplication, renderApplication, waitForScreen } from '../harness/renderApplication'

it('opens the home page, another page from the menu, asks before Back leaves, and guards a locked channel’s details', async () => {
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
  await waitForScreen('ExitPopup')

  // Below every rating, so that the channel is locked whatever it shows.
  await press('back')
  getApplication().store.session.ageRestrictionLevel = -1
  await moveFocusTo('maxiInfo')
  await press('ok')
  await waitForScreen('EnterPinPopup')
})
