import type { Linear } from '@integration'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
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
    {...look}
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
    borderRadius: dip(8),
    borderColor: COLORS.transparent,
  },
  focused: { borderColor: COLORS.grayscale6 },
  spaced: { marginRight: CARD_MARGIN_RIGHT_TV },
})

const look = StyleSheet.create({
  innerBoxStyle: { flex: 1, borderRadius: dip(3) },
  channelLogoContainer: { paddingVertical: dip(5), paddingHorizontal: dip(20) },
  starToggleStyle: { left: dip(15) },
  logoStyle: { width: '100%', height: '100%' },
  // Keeps a long name clear of the star.
  channelTextStyle: { maxWidth: '100%', paddingHorizontal: dip(26) },
})
