/*
 * Shows an arrow above a translated line of text, centred near the top of the player.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'

/** Tells the viewer that "up" opens the zapper. */
export const ZapperHint = () => (
  <View style={styles.hint}>
    <Icon name="hintArrowUp" />
    <FastText style={styles.text}>{i18n.t('player.zapperHint')}</FastText>
  </View>
)

/**
 * Zero on the left and right stretches the absolute view over its parent's width, so the hint is
 * centred on that and not on the space beside the header block.
 */
const styles = StyleSheet.create({
  hint: { position: 'absolute', top: dip(74), left: 0, right: 0, alignItems: 'center' },
  text: font600(24, COLORS.grayscale6),
})
