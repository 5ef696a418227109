import type { DemoTitle } from '../../integration/testing/demoTitles'
import type { Viewer } from '../harness'

/** Opens a title's details as a press on its card does. `beforePress` runs when the card's asset is there. */
export const openDetails = async (
  { page }: Viewer,
  title: DemoTitle,
  context = 'collection',
  beforePress?: () => void,
) => {
  const asset = await page.evaluateHandle(async title => {
    const loader = lumo.appStore.rootStore?.detailsStore
    await loader?.init(title)
    return loader?.asset
  }, title)
  beforePress?.()
  await asset.evaluate((initialAsset, context) => lumo.goToDetailsScreen({ initialAsset, context }), context)
  await asset.dispose()
  await page.getByTestId('detailsScreenTitle').waitFor()
}

/** Opens the details of the first recording of this kind, or of the one with this title. */
export const openRecording = ({ page }: Viewer, kind: 'isSeriesRecord' | 'isSingleRecord', title?: string) =>
  page.evaluate(
    async ({ kind, title }) => {
      const recordings = lumo.appStore.rootStore?.recordingsPage
      await recordings?.initRecordsPage()
      const initialAsset = recordings?.totalRecordsRail?.items.find(
        item => 'record' in item && item.record?.[kind] && (!title || item.data.title === title),
      )
      lumo.goToDetailsScreen({ initialAsset, context: 'npvr' })
    },
    { kind, title },
  )
