import { Pressable, StyleSheet, View } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MobilePopup } from '../../parts/MobilePopup'
import { getLanguageName, getProfileSelectLanguagePopupTitle } from '../languageKinds'
import { useLanguageChoice } from '../useLanguageChoice'

const confirmRestart = (code: string) =>
  navigationServices.navigate(Screens.ProfileSelectLanguageConfirmationPopupMobile, { code })

export const ProfileSelectLanguagePopupMobile = () => {
  const { type } = useRouteParams<'ProfileSelectLanguagePopupMobile'>()
  const { languagesList, onPress } = useLanguageChoice({ type, close: navigationServices.goBack, confirmRestart })
  return (
    <MobilePopup theme={getRootTheme()}>
      <FastText style={styles.title}>{getProfileSelectLanguagePopupTitle(type)}</FastText>
      <View style={styles.list}>
        {languagesList.map((language, index) => (
          <Pressable key={language.code} role="button" style={styles.row} onPress={() => onPress(language.code, index)}>
            {index === 0 ? <Icon name="tick" style={styles.tick} /> : <View style={styles.tick} />}
            <FastText style={styles.name}>{getLanguageName(language)}</FastText>
          </Pressable>
        ))}
      </View>
    </MobilePopup>
  )
}

const styles = StyleSheet.create({
  title: { ...font400(28, COLORS.grayscale6), textAlign: 'center', marginBottom: 20 },
  list: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', height: 48, gap: 10, paddingLeft: 34 },
  tick: { width: 25, height: 25 },
  name: font400(20, COLORS.grayscale6),
})
