import { StyleSheet, Text, View } from 'react-native'
import { setActivationModalDisableStatus } from '@/details/providers/activationModal'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { FocusableProviderActivationButtonsIds } from '@/focus/knownFocusables'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { FastText } from '@/ui/FastText'
import { QRCode } from '@/ui/QRCode'
import { ActivationCode } from '../ActivationCode'
import { withColon } from '../withColon'
import { leaveForProviderApp, useActivationContent } from './useActivationContent'

const group = FocusableGroups.providerActivationModalButtons

const LaunchAndSkip = () => {
  setActivationModalDisableStatus(true)
  leaveForProviderApp()
}

export const WithAccountTV = () => {
  const { theme, texts, commonTitleStyle, commonTextStyle } = useActivationContent()
  return (
    <View style={styles.half}>
      <FastText style={commonTitleStyle}>{texts.withAccount}</FastText>
      <FastText style={commonTextStyle}>{texts.nextStep}</FastText>
      <ButtonV2
        theme={theme}
        title={texts.openApp}
        focusableId={{ group, id: FocusableProviderActivationButtonsIds.openApp }}
        requestFocus
        onPress={leaveForProviderApp}
        style={styles.openButton}
        testID="openProviderApp"
      />
      <FastText style={commonTextStyle}>{texts.skipThisStepNextTime}</FastText>
      <ButtonV2
        theme={theme}
        title={`${texts.launchApp}\n${texts.skipScreenNextTime}`}
        numberOfLines={2}
        focusableId={{ group, id: FocusableProviderActivationButtonsIds.skipScreenNextTime }}
        onPress={LaunchAndSkip}
        containerStyle={styles.skipButton}
        textStyle={styles.centred}
        testID="openProviderAppAndSkip"
      />
    </View>
  )
}

export const WithoutAccountTV = () => {
  const { texts, provider, commonTitleStyle, commonTextStyle, ...look } = useActivationContent()
  return (
    <View style={styles.half}>
      <FastText style={commonTitleStyle}>{texts.withoutAccount}</FastText>
      <FastText style={commonTextStyle}>{texts.scanQR}</FastText>
      {provider?.fullActivationUrl ? <QRCode code={provider.fullActivationUrl} size={189} /> : null}
      <Text style={commonTextStyle}>
        {texts.goDirectlyTo}
        <Text style={look.activationLinkStyle}>{` ${provider?.shortActivationUrl ?? ''}\n`}</Text>
        {withColon(texts.enterFollowingCode)}
      </Text>
      <ActivationCode code={provider?.code} style={look.activationCodeStyle} />
    </View>
  )
}

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center', gap: dip(24), paddingHorizontal: dip(20) },
  openButton: { width: dip(392), marginTop: dip(20), marginBottom: dip(60) },
  skipButton: { minWidth: dip(433), height: dip(120), paddingHorizontal: dip(24) },
  centred: { textAlign: 'center' },
})
