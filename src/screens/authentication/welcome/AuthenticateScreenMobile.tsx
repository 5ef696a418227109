import { LanguageKeyEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { getCurrentLanguages, i18n } from '@/localization/i18n'
import { navigateToDevtools } from '@/navigation/navigateToDevtools'
import { isTablet, safeAreaBottom, safeAreaTop } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font800 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { Picture } from '@/ui/images/Picture'
import { AuthCover, COVER_BLUR_RADIUS } from '../AuthCover'
import { FormButton } from '../mobile/FormButton'
import { navigateToChangeLanguageScreen } from '../navigation'
import { getMobileTextStyles } from '../textStyles'
import { useAuthenticateScreen } from './useAuthenticateScreen'

export const AuthenticateScreenMobile = observer(() => {
  const { theme, logo, signIn, isSigningIn, signUp, signUpLink, hasLanguages, hasDevtools } = useAuthenticateScreen()
  return (
    <AuthCover theme={theme} shade="bottom" blurRadius={COVER_BLUR_RADIUS} testID="welcomeScreen">
      <View style={styles.top}>
        {hasLanguages && (
          <ButtonMobile
            theme={theme}
            title={getCurrentLanguages(LanguageKeyEnum.display)?.nativeName}
            icon={<Icon name="planet" style={styles.planet} />}
            iconRight={<Icon name="arrowDown" style={styles.arrow} />}
            onPress={navigateToChangeLanguageScreen}
            containerStyle={styles.language}
            testID="languageButton"
          />
        )}
      </View>
      <View style={styles.content}>
        <View style={styles.greeting}>
          {logo ? <Picture source={{ uri: logo }} resizeMode="contain" style={styles.logo} /> : null}
          <FastText style={[font800(isTablet ? 56 : 36, theme.textColor), styles.title]}>
            {i18n.t('page.Login.welcome')}
          </FastText>
          <FastText style={getMobileTextStyles(theme).text}>{i18n.t('page.Login.description')}</FastText>
        </View>
        <View style={styles.buttons}>
          <FormButton theme={theme} title={i18n.t('page.Login.signIn')} loading={isSigningIn} onPress={signIn} />
          {signUpLink ? (
            <FormButton theme={theme} isSecondary title={i18n.t('page.Login.signUp')} onPress={signUp} />
          ) : null}
          {hasDevtools && <FormButton theme={theme} isSecondary title="DEV TOOLS" onPress={navigateToDevtools} />}
        </View>
      </View>
    </AuthCover>
  )
})

const styles = StyleSheet.create({
  top: { height: 44, marginTop: safeAreaTop + 12, alignItems: 'flex-end' },
  language: { height: 44, paddingHorizontal: 20, backgroundColor: COLORS.transparent },
  planet: { width: 18, height: 18, marginRight: 8 },
  arrow: { width: 14, height: 14, marginLeft: 8 },
  content: { flex: 1, alignItems: 'center', paddingHorizontal: 30, paddingBottom: safeAreaBottom + 24 },
  greeting: { flex: 3, maxWidth: 680, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 40 },
  logo: { width: 160, height: isTablet ? 64 : 48, marginBottom: 24 },
  title: { textAlign: 'center', letterSpacing: -0.5, marginBottom: 8 },
  // Its height doesn't depend on the buttons, so the greeting stays when the sign-up button arrives.
  buttons: { flex: 2, width: '100%', maxWidth: 400, gap: 12 },
})
