import type { Linear } from '@integration'
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { EPG_GRID_TOP, EPG_GRID_TOP_PADDING, EPG_ROW_PITCH, getEpgGridHeight } from '@/guide/geometry'
import { KEPT_LAYER } from '@/ui/focusableList/SlidingRow'
import { TVList } from './TVList'

export const extractEPGChannelKey = ({ id }: Linear): number => id

/** In whole rows, so that a drag renders the list only when another row comes into view. */
const windowOffset = computed(() => Math.ceil(epgStore.verticalOffset / EPG_ROW_PITCH - 1e-6) * EPG_ROW_PITCH)

/** One item for each channel on screen. The channel column and the grid scroll together. */
export const ChannelRows = observer(({ renderItem }: { renderItem(channel: Linear): ReactNode }) => (
  <TVList
    contentStyle={KEPT_LAYER}
    containerSize={getEpgGridHeight()}
    data={epgStore.channels}
    extractKey={extractEPGChannelKey}
    offset={windowOffset.get()}
    offsetValue={epgStore.verticalOffsetValue}
    renderItem={renderItem}
    itemSize={EPG_ROW_PITCH}
  />
))

export const gridStyles = StyleSheet.create({
  /** The part of the screen that holds the rows. */
  area: {
    position: 'absolute',
    left: 0,
    top: EPG_GRID_TOP,
    bottom: 0,
    width: '100%',
    paddingTop: EPG_GRID_TOP_PADDING,
    overflow: 'hidden',
  },
})
