import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { Linear } from '../../../../../integration'
import { isTablet } from '../../../../platform/device'
import { ChannelCardInfo, getChannelLook } from '../ChannelCardInfo'
import { CARD_HEIGHT_MOBILE, CARD_WIDTH_PHONE } from '../constants'

interface ChannelCardProps {
  channel: Linear
  toggleChannel: (channel: Linear, setStar: (isFavorite: boolean) => void) => void
}

export const ChannelCard = ({ channel, toggleChannel }: ChannelCardProps) => {
  const [isFavorite, setIsFavorite] = useState(channel.isFavorite)
  return (
    <Pressable role="button" style={styles.cell} onPress={() => toggleChannel(channel, setIsFavorite)}>
      <ChannelCardInfo {...getChannelLook(channel)} isFavorite={isFavorite} outerBoxStyle={styles.box} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  cell: isTablet ? { width: '25%', paddingHorizontal: 5 } : { width: CARD_WIDTH_PHONE, alignSelf: 'center' },
  box: { height: CARD_HEIGHT_MOBILE, marginBottom: 10 },
})
