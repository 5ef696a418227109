import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { safeAreaBottom } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import type { Theme } from '@/ui/theme/Theme'
import { getMobileTextStyles } from '../textStyles'
import { useAuth } from '../useAuth'

interface SignUpBarProps {
  theme: Theme
  /** Shows the link's text even when the operator has no sign-up page. */
  isLinkAlwaysShown?: boolean
}

/** The bar at the bottom of a form. As a row, it follows the layout's direction. */
export const SignUpBar = observer(({ theme, isLinkAlwaysShown }: SignUpBarProps) => {
  const { signUp, signUpLink } = useAuth()
  const texts = getMobileTextStyles(theme)
  return (
    <Pressable onPress={signUp} role="link" style={styles.bar}>
      <FastText style={texts.text}>{i18n.t('Forms.SignIn.notMember')}</FastText>
      {signUpLink || isLinkAlwaysShown ? <FastText style={texts.link}>{i18n.t('page.Login.signUp')}</FastText> : null}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    paddingTop: 20,
    paddingBottom: 20 + safeAreaBottom,
    borderTopWidth: 2,
    borderTopColor: COLORS.light10,
  },
})
