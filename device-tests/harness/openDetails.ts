import type { DemoTitle } from '../../integration/testing/demoTitles'
import { getApplication, waitForScreen } from './renderApplication'

/** Opens a title's details as a press on its card does. */
export const openDetails = async (title: DemoTitle): Promise<void> => {
  const { appStore, goToDetailsScreen } = getApplication()
  const loader = appStore.rootStore?.detailsStore
  await loader?.init(title)
  goToDetailsScreen({ initialAsset: loader?.asset, context: 'collection' })
  await waitForScreen('DetailsScreen')
}
