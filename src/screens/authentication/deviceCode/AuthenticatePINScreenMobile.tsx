/*
 * Draws the device code on phones and tablets over a blurred cover. The code, the text under the
 * title and the retry action come from useHandlePINLogic, which asks for a code on mount and calls
 * loginPinStop on unmount. The screen keeps no state of its own, so each change arrives as a new
 * render.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { getAuthTheme } from '@/ui/theme/screenThemes'
import { AuthCover, COVER_BLUR_RADIUS } from '../AuthCover'
import { FormButton } from '../mobile/FormButton'
import { FormHeading } from '../mobile/FormHeading'
import { MOBILE_SIDE_MARGIN } from '../textStyles'
import { UserCode } from './UserCode'
import { useHandlePINLogic } from './useHandlePINLogic'

export const AuthenticatePINScreenMobile = observer(() => {
  // The hook reads loginStore during render, so the observer wrapper is what brings a new code to
  // the screen. While a code is shown or awaited, retry is undefined, and its button isn't there
  // at all.
  const { code, isLoading, description, retry } = useHandlePINLogic()
  const theme = getAuthTheme()
  return (
    <AuthCover theme={theme} shade="all" blurRadius={COVER_BLUR_RADIUS} noFade testID="deviceCodeScreen">
      <View style={styles.column}>
        <FormHeading theme={theme} title={i18n.t('page.Pincode.title')} subtitle={description} />
        <UserCode code={code} isLoading={isLoading} />
        <View style={styles.buttons}>
          {retry && <FormButton theme={theme} title={i18n.t('page.Error.tryAgain')} onPress={retry} />}
          <FormButton theme={theme} title={i18n.t('page.Pincode.back')} onPress={navigationServices.goBack} />
        </View>
      </View>
    </AuthCover>
  )
})

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', marginHorizontal: MOBILE_SIDE_MARGIN },
  buttons: { alignSelf: 'center', width: '100%', maxWidth: 400, marginTop: 24, gap: 12 },
})
