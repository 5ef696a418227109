import type { RailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { GRID_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { SPACE_BETWEEN_GRID_ROWS } from '@/widgets/grid/constants'
import { Grid } from '@/widgets/grid/mobile/Grid'
import { getImageSize } from '@/widgets/grid/mobile/GridCell'
import { useGrid } from '@/widgets/grid/mobile/useGrid'
import { EmptyPageMessage } from '../EmptyPageMessage'
import { GridSkeleton } from './GridSkeleton'

interface RecordingsGridMobileProps {
  recordStore: RailStoreV2
  isInitialized: boolean
  theme: Theme
}

export const RecordingsGridMobile = observer((props: RecordingsGridMobileProps) => {
  const { recordStore, isInitialized, theme } = props
  const grid = useGrid({ railStore: recordStore })

  if (!isInitialized) {
    return (
      <GridSkeleton
        itemWidth={grid.cardWidth}
        itemHeight={getImageSize(grid.cardWidth, recordStore).height}
        numColumns={grid.numOfItemsInRow}
        verticalItemPadding={(theme.fontSize * GRID_TITLE_SCALE + SPACE_BETWEEN_GRID_ROWS) / 2}
      />
    )
  }
  return grid.items.length > 0 ? (
    <Grid {...grid} store={recordStore} theme={theme} />
  ) : (
    <EmptyPageMessage theme={theme} hasFailed={recordStore.hasLoadFailed} />
  )
})
