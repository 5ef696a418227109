import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { FormButton } from '../mobile/FormButton'
import { FormHeading } from '../mobile/FormHeading'
import { FormScrollView } from '../mobile/FormScrollView'
import { MOBILE_SPINNER_SIZE } from '../textStyles'
import { getServiceTitle, useServicesAuth } from './useServicesAuth'

export const AuthenticateServicesScreenMobile = observer(() => {
  const { servicesList, isBusy, onSelectServicePress } = useServicesAuth()
  const theme = getRootTheme()
  const title = i18n.t('page.ServiceSelection.title')
  return (
    <View style={[styleHelpers.flexOne, { backgroundColor: theme.backgroundColor }]} testID="servicesScreen">
      <MobileHeader theme={theme} withBackBtn title={title} />
      <View style={styleHelpers.flexOne}>
        <FormScrollView>
          <FormHeading theme={theme} title={title} subtitle={i18n.t('page.ServiceSelection.subtitle')} />
          {servicesList.map(service => (
            <FormButton
              key={service.id}
              theme={theme}
              title={getServiceTitle(service)}
              onPress={() => onSelectServicePress(service.id)}
            />
          ))}
        </FormScrollView>
        {isBusy && <FullScreenSpinner theme={theme} size={MOBILE_SPINNER_SIZE} />}
      </View>
    </View>
  )
})
