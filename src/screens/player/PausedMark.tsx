import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'

/** Says why the picture stands still once the controls have gone. */
export const PausedMark = observer(() =>
  playerStore.isPaused && !playerStore.isPlayerInLoadingState ? (
    <View style={styles.mark} testID="pausedMark">
      <Icon name="pauseBig" style={styles.icon} />
      <FastText style={styles.text}>{i18n.t('player.paused')}</FastText>
    </View>
  ) : null,
)

const mark = {
  position: 'absolute',
  flexDirection: 'row',
  alignItems: 'center',
  backgroundColor: COLORS.dark70,
  pointerEvents: 'none',
} as const

const styles = StyleSheet.create({
  mark: isTV
    ? { ...mark, left: dip(120), bottom: dip(70), gap: dip(16), padding: dip(20), borderRadius: dip(8) }
    : { ...mark, left: 20, bottom: 20, gap: 8, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 6 },
  icon: isTV ? { width: dip(18), height: dip(28) } : { width: 9, height: 14 },
  text: font600(isTV ? 28 : 15, COLORS.grayscale6),
})
