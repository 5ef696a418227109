import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { appStore } from '../../../../integration'
import { config } from '../../../config/config'
import { i18n } from '../../../localization/i18n'
import { navigateToAfterAuthenticated } from '../../../navigation/navigateToAfterAuthenticated'
import { navigationServices } from '../../../navigation/navigationServices'
import { getAuthTheme } from '../../../ui/theme/screenThemes'
import { AuthCover, COVER_BLUR_RADIUS } from '../AuthCover'
import { FormButton } from '../mobile/FormButton'
import { FormHeading } from '../mobile/FormHeading'
import { MOBILE_SIDE_MARGIN } from '../textStyles'
import { UserCode } from './UserCode'
import { useHandlePINLogic } from './useHandlePINLogic'

export const AuthenticatePINScreenMobile = observer(() => {
  useHandlePINLogic()
  const link = appStore.loginStore.verificationUri
  const theme = getAuthTheme()
  return (
    <AuthCover theme={theme} shade="all" blurRadius={COVER_BLUR_RADIUS} noFade testID="deviceCodeScreen">
      <View style={styles.column}>
        <FormHeading
          theme={theme}
          title={i18n.t('page.Pincode.title')}
          subtitle={i18n.t('page.Pincode.description', { link })}
        />
        <UserCode />
        <View style={styles.buttons}>
          <FormButton theme={theme} title={i18n.t('page.Pincode.back')} onPress={navigationServices.goBack} />
          {!config.IS_PRODUCTION && (
            <FormButton theme={theme} isSecondary title="Enter ANONYMOUS" onPress={navigateToAfterAuthenticated} />
          )}
        </View>
      </View>
    </AuthCover>
  )
})

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', marginHorizontal: MOBILE_SIDE_MARGIN },
  buttons: { alignSelf: 'center', width: '100%', maxWidth: 400, marginTop: 24, gap: 12 },
})
