import { expect, it } from '@jest/globals'
import { screen } from '@testing-library/react-native'
import { press, waitForFocus } from '../harness/remote'
import { getApplication, renderApplication, waitForScreen } from '../harness/renderApplication'

it('opens the home page, another page from the menu, and asks before Back leaves', async () => {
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
})
