import { ScrollView, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isMobile, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { PROFILE_POLICY_DESCRIPTION_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { getProfileSectionTheme } from '../getProfileSectionTheme'
import { SectionHeader } from '../parts/SectionHeader'
import { SectionScreen } from '../parts/SectionScreen'

export const CookiesPolicyMobileHeader = ({ theme }: { theme: Theme }) => (
  <SectionHeader theme={theme} title={i18n.t('page.CookiesPolicy.title')} />
)

export const CookiesPolicyContent = ({ theme }: { theme: Theme }) => (
  <ScrollView focusable={false} contentContainerStyle={styles.content}>
    <FastText style={font400(theme.fontSize * PROFILE_POLICY_DESCRIPTION_SCALE, theme.textColor)}>
      {i18n.t('page.CookiesPolicy.description')}
    </FastText>
  </ScrollView>
)

/** A section on television, a screen of its own elsewhere. */
export const CookiesPolicyScreen = () => {
  const theme = getProfileSectionTheme()
  return (
    <SectionScreen theme={theme}>
      {isMobile && <CookiesPolicyMobileHeader theme={theme} />}
      <CookiesPolicyContent theme={theme} />
    </SectionScreen>
  )
}

const styles = StyleSheet.create({
  content: isTV ? { paddingTop: dip(40), paddingRight: dip(41) } : { paddingTop: 20, paddingHorizontal: 15 },
})
