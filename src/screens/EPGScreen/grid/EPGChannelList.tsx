/*
 * Draws the channel column at the left of the guide, and a gradient that begins at its right edge.
 * While `loading` is set, blank blocks of the same height and gap stand in for the rows; after
 * that `ChannelRows` calls `renderChannel` for the channels in its window. On television the
 * column carries a marker for the selected row, and elsewhere it is a drag area that takes its
 * handlers from `gridDrag`.
 */
import type { Linear } from '@integration'
import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import {
  EPG_CHANNEL_HEIGHT,
  EPG_CHANNEL_WIDTH,
  EPG_GRID_GAP,
  EPG_GRID_TOP,
  EPG_GRID_TOP_PADDING,
} from '@/guide/geometry'
import { dip, isTV } from '@/platform/device'
import { DragArea } from '@/platform/gestures/DragArea'
import { FadeInView } from '@/ui/animation/FadeInView'
import { COLORS } from '@/ui/colors'
import { FastGradient } from '@/ui/port/FastGradient'
import { FastView } from '@/ui/port/FastView'
import { gridDrag } from '../mobile/gridDrag'
import { ChannelRows, gridStyles } from './ChannelRows'
import { EPGChannelListItem } from './EPGChannelListItem'

/**
 * A fixed number of blocks, as there are no channels to count yet. The row number can be the key
 * because the list doesn't change.
 */
const SKELETON_ROWS = Array.from({ length: isTV ? 6 : 14 }, (_, row) => row)

/**
 * Lives outside the component so that the list receives the same function on each render. A new
 * one would make the memoised slots render again.
 */
const renderChannel = (channel: Linear) => (
  <EPGChannelListItem channel={channel} presentFavoriteIndicator={epgStore.vordal?.presentFavoriteIndicator ?? false} />
)

/**
 * An observer of its own, so that moving the focus to or from the days bar renders the marker and
 * not the column. It stays on the first row's place while the rows slide under it.
 */
const SelectedChannelMarker = observer(() =>
  epgStore.isDaysListFocused ? null : (
    <FadeInView style={[styles.marker, { backgroundColor: epgStore.selectedChannelOutlineColor }]} />
  ),
)

export const EPGChannelList = memo(({ loading }: { loading: boolean }) => {
  // Opaque, or the cells that pass behind the column would show between its rows.
  const gapColor = isTV ? COLORS.grayscale1 : epgStore.theme?.backgroundColor
  const style = [gridStyles.area, styles.column, { backgroundColor: gapColor }]
  const rows = loading ? (
    SKELETON_ROWS.map(row => (
      <FastView key={row} style={[styles.skeleton, { backgroundColor: epgStore.channelBackgroundColor }]} />
    ))
  ) : (
    <ChannelRows renderItem={renderChannel} />
  )

  return (
    <>
      <FastGradient
        horizontal
        colors={[epgStore.channelsGradientStartColor, epgStore.channelsGradientEndColor]}
        style={styles.shadow}
      />
      {isTV ? (
        <FastView style={style}>
          {rows}
          <SelectedChannelMarker />
        </FastView>
      ) : (
        <DragArea handlers={gridDrag} style={style}>
          {rows}
        </DragArea>
      )}
    </>
  )
})

const styles = StyleSheet.create({
  column: { width: EPG_CHANNEL_WIDTH },
  skeleton: { height: EPG_CHANNEL_HEIGHT, marginBottom: EPG_GRID_GAP },
  shadow: {
    position: 'absolute',
    left: EPG_CHANNEL_WIDTH,
    top: EPG_GRID_TOP,
    bottom: 0,
    width: dip(100),
    pointerEvents: 'none',
  },
  marker: { position: 'absolute', left: 0, top: EPG_GRID_TOP_PADDING, width: dip(8), height: EPG_CHANNEL_HEIGHT },
})
