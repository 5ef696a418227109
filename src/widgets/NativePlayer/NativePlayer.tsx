/*
 * Hosts the video layer, which takes no touches. The component observes `playerStore`: the clock
 * simulator is mounted only while a multicast stream plays, so its interval ends with playback,
 * and the iOS player exists only while there is an asset.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { isIOS, isTVOS } from '@/platform/device'
import { AndroidPlayerSurface } from '@/platform/player/AndroidPlayerSurface'
import { RevudaPlayer } from '@/player/bridge/RevudaPlayer'
import { followAppState } from '@/player/followAppState'
import { playerStore } from '@/player/PlayerStore'
import { CurrentTimeSimulatorForMulticast } from './CurrentTimeSimulatorForMulticast'

/**
 * Called during the observer's render, so a change of the stored size or offset moves the picture.
 * tvOS ignores these values and fills the host.
 */
const getFrame = (): ViewStyle => {
  if (isTVOS || !playerStore.maxiActive) return { width: '100%', height: '100%', top: 0 }
  return {
    width: playerStore.maxiPlayerWidth,
    height: playerStore.maxiPlayerHeight,
    top: playerStore.maxiPlayerYOffset,
  }
}

/** Lies behind every screen for the life of the process. On Android the picture has a surface of its own. */
export const NativePlayer = observer(() => {
  // The empty list runs it once per mount, not on each change of the store.
  useEffect(followAppState, [])
  return (
    <View style={styles.host}>
      <AndroidPlayerSurface />
      {playerStore.isMulticastAvailable && playerStore.isPlaying ? <CurrentTimeSimulatorForMulticast /> : null}
      {isIOS && playerStore.asset ? <RevudaPlayer style={[styles.picture, getFrame()]} /> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  host: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  picture: { position: 'absolute', left: 0 },
})
