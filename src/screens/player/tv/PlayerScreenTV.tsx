/*
 * Assembles the television player screen. usePlayerRCU takes the zapper's state and
 * togglePlayPause and returns what is visible, the fade style and the callbacks; from these the
 * middle layer shows the zapper, the controls or nothing, unless the list of hidden mosaic
 * channels takes its place. The seek bar provider surrounds both the controls and the seek bar.
 * The loader and the paused mark lie outside the fading view, so its animation doesn't touch them.
 */
import { ProgramStateV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { MovingView } from '@/ui/port/motion'
import { styleHelpers } from '@/ui/styleHelpers'
import { testIds } from '@/ui/testIds'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MosaicVerticalList } from '@/widgets/MosaicVerticalList/MosaicVerticalList'
import { SeekBarGlobalStateProvider } from '@/widgets/SeekBar/SeekBarGlobalStateProvider'
import { SeekBarTVContainer } from '@/widgets/SeekBar/tv/SeekBarTVContainer'
import { useZapperVisibility } from '@/widgets/Zapper/useZapperVisibility'
import { ZapperTV } from '@/widgets/Zapper/ZapperTV'
import { useHandleDigitalWizardOpen } from '../../digits/useHandleDigitalWizardOpen'
import { PlayerErrorGate } from '../errors/PlayerErrorGate'
import { PausedMark } from '../PausedMark'
import { PlayerLoader } from '../PlayerLoader'
import { PlayPauseButton } from '../PlayPauseButton'
import { type PlayerScreenProps, playerScreenWrapper } from '../playerScreenWrapper'
import { Shades } from '../Shades'
import { PlayerButtons } from './PlayerButtons'
import { PlayerHeader } from './PlayerHeader'
import { usePlayerRCU } from './usePlayerRCU'

const PlayerViewTV = observer(({ togglePlayPause, fromMosaic }: PlayerScreenProps) => {
  const zapper = useZapperVisibility()
  // The rest object gathers whatever the hook returns beyond the names picked here, and all of it
  // goes to ZapperTV; a field added to the hook's result would reach the zapper as a prop.
  const { fadeAnimation, isUIVisible, isZapperVisible, activateUIIfOff, onPlayButtonFocus, ...zapperCallbacks } =
    usePlayerRCU(zapper, togglePlayPause)
  useHandleDigitalWizardOpen()
  // The getter serves as the state initialiser, so the theme is taken once and the children get
  // the same object on every render.
  const [theme] = useState(getRootTheme)

  // The order of the checks sets the priority. The hidden-channel list needs both store flags and
  // wins over everything else; with the zapper and the interface both visible, only the zapper is
  // drawn.
  const renderMiddleLayer = () => {
    if (playerStore.isShowingHiddenChannels && playerStore.isMosaic)
      return (
        <MosaicVerticalList
          context={Screens.PlayerScreen}
          programState={ProgramStateV2.PAST}
          streams={playerStore.mosaicHiddenChannels}
          theme={theme}
          isFocused
        />
      )
    if (isZapperVisible) return <ZapperTV {...zapperCallbacks} />
    if (!isUIVisible) return null
    return (
      <>
        <PlayPauseButton
          theme={theme}
          style={styles.playButton}
          activateUIIfOff={activateUIIfOff}
          togglePlayPause={togglePlayPause}
          onPlayButtonFocus={onPlayButtonFocus}
          testID="player-play"
        />
        <SeekBarTVContainer theme={theme} />
        <PlayerButtons theme={theme} activateUIIfOff={activateUIIfOff} fromMosaic={fromMosaic} />
      </>
    )
  }

  // Shades and header depend on the zapper alone, so they stay mounted while isUIVisible is false,
  // and only the surrounding view's fadeAnimation affects them then. The paused mark is for the
  // opposite case, when neither the interface nor the zapper is visible.
  return (
    <PlayerErrorGate>
      <SeekBarGlobalStateProvider>
        <View style={styleHelpers.flexOne}>
          <MovingView style={[styleHelpers.flexOne, fadeAnimation]} testID={testIds.playerScreen.playerScreenContainer}>
            {isZapperVisible ? null : (
              <>
                <Shades />
                <PlayerHeader isZapperHintVisible={zapper.isZapperAvailable} />
              </>
            )}
            {renderMiddleLayer()}
          </MovingView>
          {isUIVisible || isZapperVisible ? null : <PausedMark />}
          <PlayerLoader />
        </View>
      </SeekBarGlobalStateProvider>
    </PlayerErrorGate>
  )
})

/** Back is left to `usePlayerRCU`. */
export const PlayerScreenTV = withFocusHistory(playerScreenWrapper(PlayerViewTV), Screens.PlayerScreen, {
  customBackHandler: () => false,
})

const styles = StyleSheet.create({
  playButton: { position: 'absolute', left: dip(120), bottom: dip(170) },
})
