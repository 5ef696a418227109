import { autorun } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTimeout } from '@/hooks/useTimeout'
import { ANIMATION_DELAY_FADE_OUT } from '@/player/constants'
import { playerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { PLAYER_LIVE_TEXT_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

/** Shows for a while after a seek has ended at the live edge. */
export const LiveBadge = observer(({ theme }: { theme: Theme }) => {
  const [isShown, setIsShown] = useState(false)
  const timeout = useTimeout()
  useEffect(
    () =>
      autorun(() => {
        if (playerStore.liveVicinityTime <= 0) return
        setIsShown(true)
        timeout.start(() => setIsShown(false), ANIMATION_DELAY_FADE_OUT)
      }),
    [timeout],
  )

  // The store never forgets the time, so a film that is opened later must not count.
  if (!isShown || !playerStore.asset || !playerStore.isLive) return null
  return (
    <View style={styles.badge} testID="liveBadge">
      <Icon name="live" />
      <FastText style={font600(theme.fontSize * PLAYER_LIVE_TEXT_SCALE, COLORS.grayscale6)}>Live</FastText>
    </View>
  )
})

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
})
