/*
 * Draws the programmes of one channel as cells on a strip that moves sideways. `useGridRow`
 * chooses and measures the cells, and each cell is told how much of it the channel column hides.
 */
import type { Linear, Program } from '@integration'
import { observer } from 'mobx-react-lite'
import { TranslatedView } from '@/ui/port/TranslatedView'
import type { Theme } from '@/ui/theme/Theme'
import { clamp } from '@/utils/numbers'
import { getColumnEdge } from './columnEdge'
import { EPGProgram } from './EPGProgram'
import { useGridRow } from './useGridRow'

interface EPGGridRowProps {
  channel: Linear
  theme: Theme
  onPress?: (program: Program) => void
}

export const EPGGridRow = observer(({ channel, theme, onPress }: EPGGridRowProps) => {
  const { rowContainerStyles, itemsToRender } = useGridRow(channel.programs)
  // With the edge at 300, a cell at 250 that is 200 wide has 50 covered. One at 400 has 0, and one
  // at 0 is covered for its full 200, never more.
  const columnEdge = getColumnEdge()
  return (
    <TranslatedView style={[undefined, rowContainerStyles]}>
      {itemsToRender.map(({ metas, leftOffset, viewWidth, isFutureProgram }) => (
        <EPGProgram
          key={`${metas.id} ${metas.data.startDate}`}
          theme={theme}
          program={metas}
          future={isFutureProgram}
          onPress={onPress}
          viewWidth={viewWidth}
          leftOffset={leftOffset}
          coveredWidth={clamp(columnEdge - leftOffset, 0, viewWidth)}
        />
      ))}
    </TranslatedView>
  )
})
