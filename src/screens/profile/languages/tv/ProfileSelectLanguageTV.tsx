import { type LanguageKeyEnum, UIDAPresentationTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { FocusableLanguageButtonsIds, MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import {
  LANGUAGE_BUTTON_TEXT_SCALE,
  LANGUAGE_SCREEN_DESCRIPTION_SCALE,
  LANGUAGE_SECTION_NAME_SCALE,
} from '@/ui/textScales'
import { isDrovi } from '@/ui/theme/isDrovi'
import { announceSectionDefault } from '../../focus/profileEvents'
import { usePopupFocusRequest } from '../../focus/usePopupFocusRequest'
import { useSectionFocus } from '../../focus/useSectionFocus'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { PopupTypesEnum } from '../../profileEnums'
import { getLanguageName, getLanguagesLists, LANGUAGE_ROWS } from '../languageKinds'

const group = FocusableGroups.profileLanguageButtons

const languageFocusableIds = {
  audio: { group, id: FocusableLanguageButtonsIds.audio },
  subtitles: { group, id: FocusableLanguageButtonsIds.subtitles },
  display: { group, id: FocusableLanguageButtonsIds.display },
}

export const useProfileSelectLanguage = () => {
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.language)
  const { fontSize, textColor } = theme
  return {
    ...getLanguagesLists(),
    languageFocusableIds,
    ...usePopupFocusRequest(PopupTypesEnum.LANGUAGE_AUDIO),
    nextFocusLeft: useSectionFocus({ defaultId: languageFocusableIds.audio }),
    onFocus: () => announceSectionDefault(languageFocusableIds.audio),
    onPress: (type: LanguageKeyEnum) => navigationServices.navigate(Screens.ProfileSelectLanguagePopup, { type }),
    theme,
    descriptionStyle: font400(fontSize * LANGUAGE_SCREEN_DESCRIPTION_SCALE, textColor),
    sectionNameStyle: [font600(fontSize * LANGUAGE_SECTION_NAME_SCALE, textColor), styles.caption],
    titleFontSize: fontSize * LANGUAGE_BUTTON_TEXT_SCALE,
    buttonContainerStyle: [
      styles.button,
      { backgroundColor: isDrovi() ? theme.btnBackgroundColorUnfocused : COLORS.light20 },
    ],
  }
}

export const ProfileSelectLanguageTV = observer(() => {
  const section = useProfileSelectLanguage()
  const ids = section.languageFocusableIds
  return (
    <View style={styles.section}>
      <FastText style={section.descriptionStyle}>{i18n.t('page.Languages.subTitle')}</FastText>
      {LANGUAGE_ROWS.map(({ type, id, list, caption, popupType }, index) => (
        <Fragment key={id}>
          <FastText style={section.sectionNameStyle}>{i18n.t(caption)}</FastText>
          <ButtonV2
            theme={section.theme}
            title={getLanguageName(section[list][0])}
            titleFontSize={section.titleFontSize}
            containerStyle={section.buttonContainerStyle}
            focusableId={ids[id]}
            requestFocus={section.currentlyClosedPopupType === popupType}
            nextFocusUp={index === 0 ? MENU_FOCUSABLE_CREDENTIALS : undefined}
            nextFocusDown={ids[LANGUAGE_ROWS[index + 1]?.id ?? id]}
            nextFocusLeft={section.nextFocusLeft}
            nextFocusRight={ids[id]}
            onPress={() => section.onPress(type)}
            onFocus={section.onFocus}
            onBlur={() => section.onBlur(popupType)}
            testID={`language-${id}`}
          />
        </Fragment>
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  section: { marginRight: dip(41) },
  caption: { marginTop: dip(35), marginBottom: dip(20) },
  button: { height: dip(97), justifyContent: 'flex-start', paddingHorizontal: dip(45) },
})
