import { FocusableGroups } from '@/focus/FocusableGroups'
import { dip } from '@/platform/device'
import type { PlayerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import { channelsInRow, mosaicLayouts } from './constants'

const BORDER_WIDTH = dip(4)

export interface MosaicColumnProps {
  /** The column. */
  index: number
  rowNumber: number
  numberOfChannels: number
  mosaicHiddenChannels: PlayerStore['mosaicHiddenChannels']
  onPress(tileIndex: number): void
  setFocusedChannel(tileIndex: number): void
}

const toFocusableId = (tileIndex: number) => ({ group: FocusableGroups.mosaic, id: String(tileIndex) })

export const useMosaicColumn = (props: MosaicColumnProps) => {
  const { index, rowNumber, numberOfChannels, mosaicHiddenChannels, onPress, setFocusedChannel } = props
  const { x = 0, w = 0, h = 0 } = mosaicLayouts[numberOfChannels] ?? {}
  const tileIndex = rowNumber * channelsInRow(numberOfChannels) + index
  const left = x + index * w

  return {
    tileStyle: { position: 'absolute', top: 0, left, width: w, height: h } as const,
    focusedStyle: {
      top: -BORDER_WIDTH,
      left: left - BORDER_WIDTH,
      width: w + 2 * BORDER_WIDTH,
      height: h + 2 * BORDER_WIDTH,
      borderWidth: BORDER_WIDTH,
      borderColor: COLORS.grayscale6,
      zIndex: 1,
    },
    title: mosaicHiddenChannels?.[tileIndex]?.title,
    focusableId: toFocusableId(tileIndex),
    nextFocusRight: toFocusableId(tileIndex + 1),
    nextFocusLeft: toFocusableId(tileIndex - 1),
    nextFocusDown: toFocusableId(tileIndex + numberOfChannels / 2),
    nextFocusUp: toFocusableId(tileIndex - numberOfChannels / 2),
    requestFocus: tileIndex === 0,
    onFocus: () => setFocusedChannel(tileIndex),
    onPress: () => onPress(tileIndex),
  }
}
