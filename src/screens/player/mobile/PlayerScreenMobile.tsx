import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import {
  useAndroidAutoHideNavigationBar,
  useIosHomeIndicator,
  useLandscapeHideStatusBar,
} from '@/navigation/systemBars'
import { isPhone } from '@/platform/device'
import { lockOrientation } from '@/platform/orientation'
import { playerStore } from '@/player/PlayerStore'
import { MovingView } from '@/ui/port/motion'
import { testIds } from '@/ui/testIds'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { SeekBarMobileContainer } from '@/widgets/SeekBar/mobile/SeekBarMobileContainer'
import { SeekBarGlobalStateProvider } from '@/widgets/SeekBar/SeekBarGlobalStateProvider'
import { PlayerErrorGate } from '../errors/PlayerErrorGate'
import { useShowingControllers } from '../hooks/useShowingControllers'
import { PausedMark } from '../PausedMark'
import { PlayerLoader } from '../PlayerLoader'
import { PlayPauseButton } from '../PlayPauseButton'
import { type PlayerScreenProps, playerScreenWrapper } from '../playerScreenWrapper'
import { Shades } from '../Shades'
import { PlayerButtons } from './PlayerButtons'
import { PlayerHeader } from './PlayerHeader'
import { useSafeFrame } from './useSafeFrame'

/** The list of streaming devices needs an upright phone. */
const usePortraitForConcurrencyError = (): void => {
  const isUpright = isPhone && errorStore.hasError(ErrorType.PlayerConcurrencyError)
  useEffect(() => {
    if (!isUpright) return
    void lockOrientation('portrait')
    return () => {
      if (playerStore.isPlayerScreenMounted) void lockOrientation('landscape')
    }
  }, [isUpright])
}

const PlayerViewMobile = observer(({ togglePlayPause }: PlayerScreenProps) => {
  const { fadeAnimation, isUIVisible, activateUIIfOff, switchActivationUI, showControllersCallback, touchHandlers } =
    useShowingControllers()
  const [theme] = useState(getRootTheme)
  const safeFrame = useSafeFrame()
  useLandscapeHideStatusBar()
  useAndroidAutoHideNavigationBar()
  useIosHomeIndicator({ autoHidden: true })
  usePortraitForConcurrencyError()

  return (
    <PlayerErrorGate>
      <SeekBarGlobalStateProvider>
        <Pressable style={StyleSheet.absoluteFill} onPress={switchActivationUI} testID="playerPicture" />
        <MovingView style={[styles.layer, fadeAnimation]} testID={testIds.playerScreen.playerScreenContainer}>
          <Shades />
          <View style={[styles.safeArea, safeFrame, !isUIVisible && styles.untouchable]} {...touchHandlers}>
            <PlayerHeader theme={theme} activateUIIfOff={activateUIIfOff} />
            <View style={styles.middle}>
              <PlayPauseButton
                theme={theme}
                isUIVisible={isUIVisible}
                activateUIIfOff={activateUIIfOff}
                togglePlayPause={togglePlayPause}
                testID="player-play"
              />
            </View>
            <SeekBarMobileContainer theme={theme} showControllers={showControllersCallback} isHidden={!isUIVisible} />
            <PlayerButtons activateUIIfOff={activateUIIfOff} />
          </View>
        </MovingView>
        <View style={[styles.layer, safeFrame]}>
          {isUIVisible ? null : <PausedMark />}
          <PlayerLoader />
        </View>
      </SeekBarGlobalStateProvider>
    </PlayerErrorGate>
  )
})

export const PlayerScreenMobile = playerScreenWrapper(PlayerViewMobile)

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  safeArea: { flex: 1, pointerEvents: 'box-none' },
  // Faded out, they would still take the tap that is meant to bring them back.
  untouchable: { pointerEvents: 'none' },
  middle: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'box-none' },
})
