/*
 * Opens the second recording from the grid and then searches for something that doesn't exist, by
 * remote control or by touch. The route's parameters are compared with the application's store,
 * which shows that the chosen card and the opened title belong together.
 */
import { expect, it } from '@jest/globals'
import { fireEvent, screen, within } from '@testing-library/react-native'
import { assertPresence } from '../integration'
import { device } from './harness/device'
import { moveFocusTo, press, waitForFocus } from './harness/remote'
import { getApplication, navigate, renderApplication, waitForScreen } from './harness/renderApplication'

it('opens a recording from its grid, and searches', async () => {
  await renderApplication({ account: 'alex' })
  await navigate('RecordingsScreen', { link: 'recordings_page' })
  const grid = await screen.findByTestId('grid')
  if (device.isTV) {
    await waitForFocus('grid')
    // One step to the right leads from the first card to the second, the one at index 1 that a
    // touch device presses.
    await press('right', 'ok')
  } else fireEvent.press(assertPresence(within(grid).getAllByTestId('card')[1]))
  await waitForScreen('DetailsScreen')
  const { appStore, navigationServices } = getApplication()
  const id = appStore.rootStore?.recordingsPage?.totalRecordsRail?.items[1]?.id
  expect(navigationServices.getCurrentRoute()?.params).toMatchObject({ context: 'npvr', initialAsset: { id } })

  await navigate('SearchScreen')
  await screen.findByText('Often searched')
  if (device.isTV) {
    await waitForFocus('searchKey-g')
    await moveFocusTo('searchKey-z')
    // The focus stays on the key, so three presses type "zzz".
    await press('ok', 'ok', 'ok')
  } else fireEvent.changeText(screen.getByTestId('searchField'), 'zzz')
  await screen.findByText('Nothing found for "zzz"')
})
