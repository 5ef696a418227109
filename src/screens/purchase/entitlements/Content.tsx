import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { openLink } from '@/platform/links/openLink'
import { FastText } from '@/ui/FastText'
import { type FontHelper, font400, font600, font700 } from '@/ui/fonts'
import { QRCode } from '@/ui/QRCode'
import {
  ENTITLEMENTS_MODAL_CODE_SCALE,
  ENTITLEMENTS_MODAL_COMMON_SCALE,
  ENTITLEMENTS_MODAL_DESCRIPTION,
  ENTITLEMENTS_MODAL_TITLE_SCALE,
} from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { ActivationCode } from '../ActivationCode'
import { withColon } from '../withColon'
import { getProviderEntitlementsTextCollection } from './getProviderEntitlementsTextCollection'

interface ProviderProps {
  theme: Theme
  providerName: string
}

interface ActivationInfoProps extends ProviderProps {
  /** The short address, for reading. */
  link: string | undefined
  /** The address with the activation code. */
  linkExt: string | undefined
  activationCode: string | undefined
}

const getFonts = ({ fontSize, textColor }: Theme) => {
  const centred = (font: FontHelper, scale: number): TextStyle => ({
    ...font(fontSize * scale, textColor),
    textAlign: 'center',
  })
  return {
    title: centred(isTV ? font600 : font400, ENTITLEMENTS_MODAL_TITLE_SCALE),
    text: centred(font400, ENTITLEMENTS_MODAL_COMMON_SCALE),
    link: centred(font700, ENTITLEMENTS_MODAL_COMMON_SCALE),
    code: centred(font700, ENTITLEMENTS_MODAL_CODE_SCALE),
    description: centred(font400, ENTITLEMENTS_MODAL_DESCRIPTION),
  }
}

export const ActivationInfoTV = ({ theme, providerName, link, linkExt, activationCode }: ActivationInfoProps) => {
  const texts = getProviderEntitlementsTextCollection(providerName)
  const fonts = getFonts(theme)
  return (
    <View style={styles.column}>
      <FastText style={fonts.title}>{texts.title}</FastText>
      <FastText style={fonts.text}>{texts.scanQR}</FastText>
      {linkExt ? <QRCode code={linkExt} size={190} /> : null}
      <Text style={fonts.text}>
        {`${texts.goDirectlyTo} `}
        <Text style={fonts.link}>{link}</Text>
      </Text>
      <FastText style={fonts.text}>{texts.enterCode}</FastText>
      <ActivationCode code={activationCode} style={fonts.code} />
    </View>
  )
}

export const ActivationInfoMobile = ({ theme, providerName, link, linkExt, activationCode }: ActivationInfoProps) => {
  const texts = getProviderEntitlementsTextCollection(providerName)
  const fonts = getFonts(theme)
  return (
    <View style={styles.column}>
      <FastText style={fonts.title}>{texts.title}</FastText>
      <FastText style={fonts.text}>{withColon(texts.pairDevice)}</FastText>
      <Pressable role="link" onPress={() => linkExt && openLink(linkExt)} style={styles.linkTarget}>
        <FastText style={[fonts.link, styles.underlined]}>{link}</FastText>
      </Pressable>
      <FastText style={fonts.text}>{texts.enterCode}</FastText>
      <ActivationCode code={activationCode} style={fonts.code} />
    </View>
  )
}

export const ActivationInfo = isTV ? ActivationInfoTV : ActivationInfoMobile

export const NotEntitledUser = ({ theme, providerName }: ProviderProps) => {
  const texts = getProviderEntitlementsTextCollection(providerName)
  const fonts = getFonts(theme)
  return (
    <View style={styles.column}>
      <FastText style={fonts.title}>{texts.howDoAccess}</FastText>
      <FastText style={fonts.description}>{texts.notEntitledUser}</FastText>
    </View>
  )
}

export const Content = ({ isPurchased, ...info }: ActivationInfoProps & { isPurchased: boolean }) =>
  isPurchased ? <ActivationInfo {...info} /> : <NotEntitledUser theme={info.theme} providerName={info.providerName} />

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: isTV ? dip(24) : 12 },
  linkTarget: { paddingVertical: 12, marginVertical: -12 },
  underlined: { textDecorationLine: 'underline' },
})
