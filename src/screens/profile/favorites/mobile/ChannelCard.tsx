import type { Linear } from '@integration'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { isTablet } from '@/platform/device'
import { ChannelCardInfo, getChannelLook } from '../ChannelCardInfo'
import { CARD_HEIGHT_MOBILE, CARD_WIDTH_PHONE } from '../constants'

interface ChannelCardProps {
  channel: Linear
  toggleChannel: (channel: Linear, setStar: (isFavorite: boolean) => void) => void
}

export const ChannelCard = observer(({ channel, toggleChannel }: ChannelCardProps) => {
  const { isFavorite } = channel
  // A press shows before the service has answered.
  const [isStarred, setIsStarred] = useState(isFavorite)
  useEffect(() => setIsStarred(isFavorite), [isFavorite])
  return (
    <Pressable role="button" style={styles.cell} onPress={() => toggleChannel(channel, setIsStarred)}>
      <ChannelCardInfo {...getChannelLook(channel)} {...look} isFavorite={isStarred} />
    </Pressable>
  )
})

const styles = StyleSheet.create({
  cell: isTablet ? { width: '25%', paddingHorizontal: 5 } : { width: CARD_WIDTH_PHONE, alignSelf: 'center' },
})

const look = StyleSheet.create({
  outerBoxStyle: { marginBottom: 10 },
  innerBoxStyle: { height: CARD_HEIGHT_MOBILE, borderRadius: 5 },
  channelLogoContainer: { paddingVertical: 10, paddingHorizontal: 32 },
  starToggleStyle: { left: 10 },
  logoStyle: { width: '100%', height: '100%' },
  channelTextStyle: { maxWidth: '100%' },
})
