import { memo } from 'react'
import { StyleSheet } from 'react-native'
import type { Linear } from '../../../../../integration'
import { dip } from '../../../../platform/device'
import { COLORS } from '../../../../ui/colors'
import { ChannelCardInfo, getChannelLook } from '../ChannelCardInfo'
import { CARD_HEIGHT_TV, CARD_MARGIN_BOTTOM_TV, CARD_MARGIN_RIGHT_TV, CARD_WIDTH_TV } from '../constants'

interface ChannelCardProps {
  channel: Linear
  isFocused: boolean
  isFavorite: boolean
  isLastColumn: boolean
}

export const ChannelCard = memo(({ channel, isFocused, isFavorite, isLastColumn }: ChannelCardProps) => (
  <ChannelCardInfo
    {...getChannelLook(channel)}
    isFavorite={isFavorite}
    outerBoxStyle={[styles.box, isFocused && styles.focused, !isLastColumn && styles.spaced]}
  />
))

const styles = StyleSheet.create({
  box: {
    width: CARD_WIDTH_TV,
    height: CARD_HEIGHT_TV,
    marginBottom: CARD_MARGIN_BOTTOM_TV,
    borderWidth: dip(5),
    borderColor: COLORS.transparent,
  },
  focused: { borderColor: COLORS.grayscale6 },
  spaced: { marginRight: CARD_MARGIN_RIGHT_TV },
})
