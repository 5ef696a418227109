/*
 * Draws the confirmation after a reset request: a tick, the heading, the address and what to do
 * next. SucceedMessage and SucceedScreenTV both use it and add their own button below. It also
 * appears when the service has refused the address, because requestPasswordReset resolves with
 * true for that, so the texts mustn't promise that an account exists.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { Icon } from '@/ui/icons/Icon'
import type { Theme } from '@/ui/theme/Theme'
import { getMobileTextStyles, getTVTextStyles } from '../textStyles'

/** Tells the viewer where the link has gone. */
export const ResetConfirmation = observer(({ theme, email }: { theme: Theme; email: string }) => {
  const texts = isTV ? getTVTextStyles(theme) : getMobileTextStyles(theme)
  // The address gets its full stop here, not from a translation, and has no top margin, so it sits
  // close under the line before it.
  return (
    <View style={styles.column}>
      <Icon name="check" style={[styles.icon, { tintColor: theme.selectedColor }]} />
      <FastText style={[texts.title, styles.paragraph]}>{i18n.t('page.ForgotPassword.checkYourEmail')}</FastText>
      <FastText style={[texts.text, styles.paragraph]}>{i18n.t('page.ForgotPassword.sentTo')}</FastText>
      <FastText style={texts.strong}>{`${email}.`}</FastText>
      <FastText style={[texts.text, styles.paragraph]}>{i18n.t('page.ForgotPassword.followInstructions')}</FastText>
    </View>
  )
})

const ICON_SIZE = deviceSelect({ tv: dip(174), tablet: 68, phone: 40 })

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginBottom: isTV ? dip(70) : 16 },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  paragraph: { marginTop: isTV ? dip(30) : 16, textAlign: 'center' },
})
