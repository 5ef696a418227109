import { expect, it } from '@jest/globals'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { episode } from '../integration/testing/demoTitles'
import { device } from './harness/device'
import { moveFocusTo, press, waitForFocus } from './harness/remote'
import { getApplication, renderApplication, waitForScreen } from './harness/renderApplication'

it('opens an episode, leads to its series and back', async () => {
  await renderApplication({ account: 'alex' })
  const { appStore, goToDetailsScreen, navigationServices } = getApplication()
  await act(async () => {
    const loader = appStore.rootStore?.detailsStore
    await loader?.init(episode('The Other Suitcase'))
    goToDetailsScreen({ initialAsset: loader?.asset, context: 'collection' })
  })
  await screen.findByText('Resume S1:E2')

  if (device.isTV) {
    await waitForFocus('detailsScreen-resume s1:e2')
    await moveFocusTo('detailsScreen-episodes')
    await press('ok')
  } else fireEvent.press(screen.getByTestId('detailsScreen-episodes'))
  await waitForScreen('DetailsScreenOverlay')
  await screen.findByText('Watch S1:E1')
  await screen.findByText('Season 1')
  expect(screen.getByTestId('detailsScreenTitle')).toHaveTextContent('The Ferry to Sandholm')

  await act(async () => navigationServices.goBack())
  await screen.findByText('Resume S1:E2')
})
