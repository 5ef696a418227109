import { UIDAPresentationTypeEnum } from '@integration'
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTablet, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { FAVORITES_DESCRIPTION_SCALE } from '@/ui/textScales'
import { getProfileSectionTheme } from '../getProfileSectionTheme'

export const SubTitle = ({ hasNoChannels = false }) => {
  const { fontSize } = getProfileSectionTheme(UIDAPresentationTypeEnum.favorites)
  return (
    <FastText style={[font400(fontSize * FAVORITES_DESCRIPTION_SCALE, COLORS.grayscale6), styles.text]}>
      {i18n.t(hasNoChannels ? 'page.Epg.noChannels' : 'page.Settings.favorites.subtitle')}
    </FastText>
  )
}

const styles = StyleSheet.create({
  text: isTV ? { marginBottom: dip(35) } : { marginTop: 10, marginBottom: 30, marginHorizontal: isTablet ? 25 : 15 },
})
