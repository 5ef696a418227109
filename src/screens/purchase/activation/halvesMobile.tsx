import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { setActivationModalDisableStatus } from '@/details/providers/activationModal'
import { isTablet } from '@/platform/device'
import { openLink } from '@/platform/links/openLink'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastText } from '@/ui/FastText'
import { ActivationCode } from '../ActivationCode'
import { withColon } from '../withColon'
import { Checkbox } from './Checkbox'
import { leaveForProviderApp, useActivationContent } from './useActivationContent'

export const WithAccountMobile = () => {
  const { theme, texts, provider, commonTitleStyle, commonTextStyle } = useActivationContent()
  const [dontShowAgain, setDontShowAgain] = useState(false)
  const goToProviderApp = () => {
    setActivationModalDisableStatus(dontShowAgain)
    leaveForProviderApp()
  }
  return (
    <View style={styles.half}>
      {provider?.providerImageUrl ? (
        <FadeInImage source={{ uri: provider.providerImageUrl }} resizeMode="stretch" style={styles.logo} />
      ) : null}
      <FastText style={commonTitleStyle}>{texts.doYouHaveAccount}</FastText>
      <FastText style={commonTextStyle}>{texts.openToStartWatching}</FastText>
      <ButtonMobile theme={theme} title={texts.goToApp} onPress={goToProviderApp} style={styles.button} />
      <Checkbox text={texts.dontShowAgain} textStyles={commonTextStyle} onToggle={setDontShowAgain} />
    </View>
  )
}

export const WithoutAccountMobile = () => {
  const { texts, provider, commonTitleStyle, commonTextStyle, ...look } = useActivationContent()
  const openActivationLink = () => {
    if (provider?.fullActivationUrl) void openLink(provider.fullActivationUrl)
  }
  return (
    <View style={styles.half}>
      <FastText style={commonTitleStyle}>{texts.dontHaveAccount}</FastText>
      <Pressable role="link" onPress={openActivationLink} style={styles.linkLine}>
        <FastText style={commonTextStyle}>{withColon(texts.clickHere)}</FastText>
        <FastText style={[look.activationLinkStyle, styles.link]}>{provider?.shortActivationUrl}</FastText>
      </Pressable>
      <FastText style={commonTextStyle}>{texts.enterFollowingCode}</FastText>
      <ActivationCode code={provider?.code} style={look.activationCodeStyle} />
    </View>
  )
}

const LOGO_HEIGHT = isTablet ? 30 : 19

const styles = StyleSheet.create({
  half: { alignItems: 'center', gap: 6 },
  logo: { width: LOGO_HEIGHT * 6, height: LOGO_HEIGHT, marginBottom: 14 },
  button: { width: '100%', maxWidth: 320, marginTop: 12 },
  linkLine: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 6, paddingVertical: 12 },
  link: { textDecorationLine: 'underline' },
})
