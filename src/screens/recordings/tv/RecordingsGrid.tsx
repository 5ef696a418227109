import type { TotalRecordsRailStore } from '@integration'
import { observer } from 'mobx-react-lite'
import { dip } from '@/platform/device'
import { getExpectedCount } from '@/widgets/grid/getExpectedCount'
import { GridSkeleton } from '@/widgets/grid/tv/GridSkeleton'
import { PageGrid } from '@/widgets/grid/tv/page/PageGrid'
import { type PageGridOptions, useGridScreenGeneric } from '@/widgets/grid/tv/page/useGridScreenGeneric'
import { useHandleDigitalWizardOpen } from '../../digits/useHandleDigitalWizardOpen'
import { EmptyPageMessage } from '../EmptyPageMessage'

type GridOptions = Omit<PageGridOptions, 'store' | 'isMenuItem'>

export const useRecordingsGrid = (options: GridOptions & { store: TotalRecordsRailStore }) => {
  const { store } = options
  useHandleDigitalWizardOpen()
  const scheduledCount = store.additionalRail ? getExpectedCount(store.additionalRail) : 0
  const totalItemsCount = getExpectedCount(store) + scheduledCount
  return useGridScreenGeneric({ ...options, isMenuItem: true, totalItemsCount })
}

interface RecordingsGridProps extends GridOptions {
  recordStore: TotalRecordsRailStore
  isInitialized: boolean
}

/** Holds the highlight above the grid, so that it keeps its place when the recordings reload. */
export const RecordingsGrid = observer((props: RecordingsGridProps) => {
  const { recordStore: store, isInitialized, ...options } = props
  const { theme, dimensions } = options
  const handlers = useRecordingsGrid({ ...options, store })

  if (!isInitialized) {
    const { itemDefaultWidth, railHeight } = store
    return <GridSkeleton gridDimensions={dimensions} itemWidth={dip(itemDefaultWidth)} itemHeight={dip(railHeight)} />
  }
  if (store.items.length === 0) return <EmptyPageMessage theme={theme} hasFailed={store.hasLoadFailed} />
  return <PageGrid {...handlers} store={store} theme={theme} dimensions={dimensions} />
})
