import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { ONE_SECOND_MILLISECONDS } from '@/localization/time'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font800 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import { PLAYER_REWIND_TEXT_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import type { PlayPauseButtonProps } from '../PlayPauseButtonProps'
import { CustomizableButtonMobile } from './CustomizableButtonMobile'
import { LiveBadge } from './LiveBadge'
import { PLAYER_FORWARD_REWIND_THRESHOLD, usePlayPauseButtonMobile } from './usePlayPauseButtonMobile'

const SKIP_SECONDS = PLAYER_FORWARD_REWIND_THRESHOLD / ONE_SECOND_MILLISECONDS

interface SkipButtonProps {
  icon: 'rewindBack' | 'fastForward'
  color: string
  theme: Theme
  disabled: boolean
  isDimmed?: boolean
  onPress(): void
}

const SkipButton = ({ icon, color, theme, isDimmed, ...button }: SkipButtonProps) => (
  <CustomizableButtonMobile
    {...button}
    style={[styles.skip, isDimmed && styleHelpers.disabledButton]}
    testID={`player-${icon}`}
    aria-label={i18n.t(icon === 'rewindBack' ? 'player.skipBack' : 'player.skipForward', { seconds: SKIP_SECONDS })}
  >
    <Icon name={icon} style={[styles.skipIcon, { tintColor: color }]} />
    <FastText style={font800(theme.fontSize * PLAYER_REWIND_TEXT_SCALE, color)}>{SKIP_SECONDS}</FastText>
  </CustomizableButtonMobile>
)

/** Rewind, play or pause, and forward. */
export const PlayPauseButtonMobile = observer((props: PlayPauseButtonProps) => {
  const { theme } = props
  const row = usePlayPauseButtonMobile(props)
  return (
    <View style={[styles.row, props.style, row.isDisabled && styleHelpers.disabledButton]}>
      <LiveBadge theme={theme} />
      <SkipButton
        icon="rewindBack"
        color={COLORS.grayscale6}
        theme={theme}
        disabled={row.isDisabled}
        onPress={row.onRewind}
      />
      <View style={styles.gap} />
      <CustomizableButtonMobile
        style={[styles.play, row.isPlayDisabled && styleHelpers.disabledButton, !row.isReady && styles.invisible]}
        disabled={row.isPlayDisabled}
        onPress={row.onPlayPause}
        testID={props.testID}
        aria-label={i18n.t(row.isPlaying ? 'player.pause' : 'player.play')}
      >
        <Icon name={row.isPlaying ? 'pauseBig' : 'playBig'} style={!row.isPlaying && styles.playIcon} />
      </CustomizableButtonMobile>
      <View style={styles.gap} />
      <SkipButton
        icon="fastForward"
        color={row.seekFFEnabled ? COLORS.grayscale6 : COLORS.grayscale4}
        theme={theme}
        disabled={row.isForwardDisabled}
        isDimmed={row.isForwardDisabled && !row.isDisabled}
        onPress={row.onForward}
      />
    </View>
  )
})

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  row: { ...centred, flexDirection: 'row', paddingHorizontal: 24, pointerEvents: 'box-none' },
  gap: { width: 90, flexShrink: 1 },
  skip: { ...centred, width: 80, height: 80 },
  skipIcon: { position: 'absolute' },
  play: { ...centred, width: 100, height: 100, borderRadius: 50 },
  playIcon: { transform: [{ translateX: 5 }] },
  invisible: { opacity: 0 },
})
