import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { getTVTextStyles } from '../textStyles'
import { CenteredScreen } from '../tv/CenteredScreen'
import { ServicesList } from './ServicesList'
import { useServicesAuth } from './useServicesAuth'

const AuthenticateServicesScreen = observer(() => {
  const { servicesList, isBusy, onSelectServicePress } = useServicesAuth()
  const theme = getRootTheme()
  const texts = getTVTextStyles(theme)
  return (
    <CenteredScreen theme={theme}>
      <FastText style={texts.title}>{i18n.t('page.ServiceSelection.title')}</FastText>
      <FastText style={[texts.text, styles.subtitle]}>{i18n.t('page.ServiceSelection.subtitle')}</FastText>
      <ServicesList
        services={servicesList}
        disabled={isBusy}
        theme={theme}
        onSelectServicePress={onSelectServicePress}
      />
      {isBusy && <FullScreenSpinner theme={theme} indicatorStyle={styles.indicator} />}
    </CenteredScreen>
  )
})

export const AuthenticateServicesScreenTV = withFocus(AuthenticateServicesScreen, Screens.AuthenticateServicesScreen, {
  disableDefaultBackHandler: true,
})

const styles = StyleSheet.create({
  subtitle: { marginTop: dip(15), marginBottom: dip(70), textAlign: 'center' },
  indicator: { alignSelf: 'flex-end', marginBottom: dip(160) },
})
