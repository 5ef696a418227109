import { UIDAPresentationTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { LANGUAGE_SCREEN_DESCRIPTION_SCALE } from '@/ui/textScales'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { SectionHeader } from '../../parts/SectionHeader'
import { SectionScreen } from '../../parts/SectionScreen'
import { getLanguagesLists, LANGUAGE_ROWS } from '../languageKinds'
import { LanguageContainer } from './LanguageContainer'

export const ProfileSelectLanguageMobile = observer(() => {
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.language)
  const lists = getLanguagesLists()
  return (
    <SectionScreen theme={theme}>
      <SectionHeader theme={theme} title={i18n.t('page.Languages.title')} />
      <ScrollView contentContainerStyle={styles.body}>
        <FastText style={font400(theme.fontSize * LANGUAGE_SCREEN_DESCRIPTION_SCALE, theme.textColor)}>
          {i18n.t('page.Languages.subTitle')}
        </FastText>
        {LANGUAGE_ROWS.map(({ type, list, caption }) => (
          <LanguageContainer
            key={type}
            theme={theme}
            sectionName={i18n.t(caption)}
            dataList={lists[list]}
            onPress={() => navigationServices.navigate(Screens.ProfileSelectLanguagePopupMobile, { type })}
          />
        ))}
      </ScrollView>
    </SectionScreen>
  )
})

const styles = StyleSheet.create({
  body: { paddingHorizontal: 30, paddingVertical: 20 },
})
