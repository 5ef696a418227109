/*
 * Draws the buy caption of a card in colours that depend on focus, platform and theme. It has no
 * press handler.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTablet, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'

const getBackground = (theme: Theme, focused: boolean) => {
  // Touch devices have no focus to show, so they get the highlighted background at all times. On
  // TV an unfocused button falls through to the muted colours below.
  if (focused || !isTV) return isDrovi() ? theme.btnBackgroundColor : theme.focusColor
  return isDrovi() ? COLORS.light20 : theme.btnBackgroundColorUnfocused
}

/** Looks like a button, but the whole card around it takes the press. */
export const DummyButton = memo(({ theme, focused }: { theme: Theme; focused: boolean }) => {
  // The caption, unlike the background, goes by focus alone. On mobile the card passes false, so
  // the caption has the regular weight and 0.8 opacity on a highlighted ground.
  const color = isDrovi() && !focused ? COLORS.light80 : theme.btnTextColor
  return (
    <View style={[styles.button, { backgroundColor: getBackground(theme, focused) }]}>
      <FastText style={[(focused ? font600 : font400)(theme.btnFontSize, color), !focused && styles.dimmed]}>
        {i18n.t('page.Settings.subscriptions.buy')}
      </FastText>
    </View>
  )
})

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: dip(4),
    ...(isTV
      ? { width: dip(300), height: dip(70) }
      : { alignSelf: 'stretch', height: 38, marginHorizontal: isTablet ? 14 : 15, marginBottom: 20 }),
  },
  dimmed: { opacity: 0.8 },
})
