/*
 * Draws the television player's bottom buttons and decides which of them exist, which are disabled
 * and which asks for the focus. Presses on back to live, mosaic, restart and information pass
 * through guarded, which wakes a hidden interface and lets onPressDuringLoading deal with the
 * action; settings makes its own checks. The values from useSteadyButtons decide on the record and
 * settings places.
 */
import { Linear } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { setFocusToDefault } from '@/focus/focusRegistry'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { backToLive, replay } from '@/player/control/playbackControls'
import { playerButtonId } from '@/player/keys/playerButtonId'
import { onPressDuringLoading } from '@/player/onPressDuringLoading'
import { playerStore } from '@/player/PlayerStore'
import { navigateToPlayerSettings } from '@/player/tracks/playerSettingsNavigation'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'
import { useSeekBarService } from '@/widgets/SeekBar/useSeekBar'
import { useSteadyButtons } from '../hooks/useSteadyButtons'
import { onInfoButtonPress } from '../onInfoButtonPress'
import { RecordButton } from '../RecordButton'
import { onMDButtonPress } from './onMDButtonPress'
import { PlayerButtonTV } from './PlayerButtonTV'

interface PlayerButtonsProps {
  theme: Theme
  /**
   * True when the press was used to show a hidden interface; the button's own action must not
   * follow then.
   */
  activateUIIfOff(): boolean
  immovableFocus?: boolean | undefined
  fromMosaic?: boolean | undefined
}

export const PlayerButtons = observer(({ activateUIIfOff, fromMosaic, ...shared }: PlayerButtonsProps) => {
  const { initiateSeek } = useSeekBarService()
  const { asset, isPlayerButtonsEnabled, isPlayButtonDisabled } = playerStore
  const { program, hasRecordPlace, hasSettingsPlace, areTracksReady } = useSteadyButtons()
  // Either false or a style. React Native ignores false in a style array, so the groups are dimmed
  // only while the player loads.
  const dimming = playerStore.isPlayerInLoadingState && styleHelpers.disabledButton

  // Both checks are made at the press, not at render. Because activateUIIfOff comes first, a
  // hidden interface is woken even while the buttons are disabled. The flag is read from the store
  // again instead of using the copy above, so a change since the last render counts.
  const guarded = (action: () => void) => () =>
    onPressDuringLoading(action, activateUIIfOff() || !playerStore.isPlayerButtonsEnabled)

  /** Unlike the other buttons, this one needs no known programme. */
  const openSettings = (): void => {
    // The order matters: activateUIIfOff runs first for its side effect, so a press wakes the
    // interface even when the tracks aren't ready.
    if (!activateUIIfOff() && areTracksReady && !playerStore.isPlayerInLoadingState) navigateToPlayerSettings()
  }

  // The seek bar is reset right after the call to replay; nothing here waits for a result.
  const restart = (): void => {
    replay()
    initiateSeek()
  }

  // The live button is drawn only while the store is live with an asset that isn't a Linear, so
  // going back to live can remove the very button that has the focus.
  const leaveStartOver = (): void => {
    backToLive()
    // The button goes, and the focus would fall on the record button.
    setFocusToDefault()
  }

  // The requests for focus follow the store: the information button asks when play is disabled but
  // the buttons are enabled, and settings asks when play is disabled and disableActions is set.
  // While the programme is unknown but hasRecordPlace is true, a record button without a press
  // handler holds the place, so the centred row doesn't shift when the real one replaces it. The
  // live group is positioned on its own at the left, so its coming and going doesn't move the row
  // either.
  return (
    <>
      {playerStore.isLive && asset && !(asset instanceof Linear) ? (
        <View style={[styles.left, dimming]}>
          <PlayerButtonTV
            {...shared}
            name="backToLive"
            iconName="playLive"
            title={i18n.t('page.Program.live')}
            nextFocusLeft={playerButtonId('backToLive')}
            containerStyle={styles.backToLive}
            iconStyle={styles.backToLiveIcon}
            onPress={guarded(leaveStartOver)}
          />
        </View>
      ) : null}
      <View style={[styles.centre, dimming]}>
        {playerStore.isMosaic ? (
          <PlayerButtonTV
            {...shared}
            name="mosaic"
            iconName="mosaicIcon"
            label={i18n.t('player.mosaic')}
            containerStyle={styles.mosaic}
            onPress={guarded(() => onMDButtonPress(fromMosaic))}
          />
        ) : null}
        <PlayerButtonTV
          {...shared}
          name="replay"
          iconName="restart"
          label={i18n.t('player.restart')}
          disabled={playerStore.isStartOverDisabled}
          onPress={guarded(restart)}
        />
        <PlayerButtonTV
          {...shared}
          name="information"
          iconName="info"
          label={i18n.t('player.info')}
          disabled={isPlayButtonDisabled && !isPlayerButtonsEnabled}
          requestFocus={isPlayButtonDisabled && isPlayerButtonsEnabled}
          onPress={guarded(() => onInfoButtonPress(asset))}
        />
        {program ? <RecordButton {...shared} asset={program} activateUIIfOff={activateUIIfOff} /> : null}
        {!program && hasRecordPlace ? <PlayerButtonTV {...shared} name="record" iconName="record" /> : null}
        {hasSettingsPlace ? (
          <PlayerButtonTV
            {...shared}
            name="settings"
            iconName="playerSettings"
            label={`${i18n.t('player.settings.subtitles')} & ${i18n.t('player.settings.audio')}`}
            // The only button that is left where the channel neither pauses nor tells its programme.
            requestFocus={isPlayButtonDisabled && playerStore.disableActions}
            onPress={openSettings}
          />
        ) : null}
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  left: { position: 'absolute', bottom: dip(70), left: dip(296) },
  centre: { position: 'absolute', bottom: dip(70), left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  backToLive: { paddingHorizontal: dip(28) },
  backToLiveIcon: { marginRight: dip(14) },
  mosaic: { width: dip(151) },
})
