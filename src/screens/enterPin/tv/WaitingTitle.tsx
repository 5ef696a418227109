import { observer } from 'mobx-react-lite'
import { StyleSheet, type TextStyle } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { isPlayerAssetRestricted } from '@/player/playerRestriction'
import { FastText } from '@/ui/FastText'

/** Channel and programme that wait for the PIN in the player: after a channel key nothing else tells them. */
export const WaitingTitle = observer(({ style }: { style: TextStyle }) => {
  if (navigationServices.getCoveredScreen() !== Screens.PlayerScreen || !isPlayerAssetRestricted()) return null
  const { isAdult, metas } = playerStore
  const channel = [metas.channelNumber, metas.channelName].filter(Boolean).join(' ')
  return (
    <FastText style={[style, styles.title]} numberOfLines={1}>
      {[channel, isAdult ? undefined : metas.title].filter(Boolean).join(' · ')}
    </FastText>
  )
})

const styles = StyleSheet.create({
  // In the browser it would make room for the keypad, and be cut in half.
  title: { marginBottom: dip(16), flexShrink: 0 },
})
