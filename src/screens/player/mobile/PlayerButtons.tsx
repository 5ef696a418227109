import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { replay } from '@/player/control/playbackControls'
import { playerStore } from '@/player/PlayerStore'
import { navigateToPlayerSettings } from '@/player/tracks/playerSettingsNavigation'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { noop } from '@/utils/noop'
import { DISABLED_BUTTON_BACKGROUND_OPACITY } from '@/widgets/RecordButton/disabledOpacities'
import { useSteadyButtons } from '../hooks/useSteadyButtons'
import { onInfoButtonPress } from '../onInfoButtonPress'
import { RecordButton } from '../RecordButton'
import { PlayerButtonMobile } from './PlayerButtonMobile'

export const PlayerButtons = observer(({ activateUIIfOff }: { activateUIIfOff(): boolean }) => {
  const { asset } = playerStore
  const { program, hasRecordPlace, hasSettingsPlace, areTracksReady } = useSteadyButtons()
  const isLoading = playerStore.isPlayerInLoadingState || playerStore.state === 'LOADING'
  const isBlocked = isLoading || playerStore.disableActions
  const isRestartDisabled = isBlocked || playerStore.isStartOverDisabled

  const guarded = (action: () => void) => () => {
    if (!activateUIIfOff()) action()
  }

  return (
    <View style={styles.row}>
      <PlayerButtonMobile
        name="information"
        iconName="info"
        label={i18n.t('player.info')}
        disabled={isBlocked}
        onPress={guarded(() => onInfoButtonPress(asset))}
      />
      <PlayerButtonMobile
        name="replay"
        iconName="restart"
        label={i18n.t('player.restart')}
        disabled={isRestartDisabled}
        style={isRestartDisabled && styles.disabledRestart}
        onPress={guarded(replay)}
      />
      {program ? <RecordButton asset={program} theme={getRootTheme()} activateUIIfOff={activateUIIfOff} /> : null}
      {!program && hasRecordPlace ? (
        <PlayerButtonMobile name="record" iconName="record" disabled onPress={noop} />
      ) : null}
      {hasSettingsPlace ? (
        <PlayerButtonMobile
          name="settings"
          iconName="playerSettings"
          label={`${i18n.t('player.settings.subtitles')} & ${i18n.t('player.settings.audio')}`}
          disabled={isLoading || !areTracksReady}
          onPress={guarded(navigateToPlayerSettings)}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { position: 'absolute', bottom: 20, right: 30, flexDirection: 'row' },
  disabledRestart: { opacity: DISABLED_BUTTON_BACKGROUND_OPACITY },
})
