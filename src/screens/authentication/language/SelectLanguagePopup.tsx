/*
 * Shows the display languages in a panel at the bottom of the TV screen and switches to the chosen
 * one. useSelectLanguage gives the list with the current language first, and the position alone
 * decides which entry is ticked and focused at the start. Choosing another language closes the
 * popup after the change has succeeded.
 */
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { useSelectLanguage } from './useSelectLanguage'

/**
 * The id follows the position in the list, not the language, so index 0 is the current language's
 * button.
 */
export const selectLanguageFocusableId = (index: number) => ({ group: 'SelectLanguage', id: String(index) })

const LanguagePanel = observer(() => {
  const { languages, selectLanguage } = useSelectLanguage()
  const theme = getRootTheme()
  return (
    <View style={styles.panel}>
      <FastText style={styles.title}>{i18n.t('page.Language.chooseLanguage')?.toUpperCase()}</FastText>
      <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
        {languages.map(({ code, nativeName }, index) => {
          const self = selectLanguageFocusableId(index)
          // Relies on the order from useSelectLanguage. Pressing this entry only goes back, as
          // there is nothing to change.
          const isCurrent = index === 0
          // Focus is kept inside the list by pointing its edges back at the entry itself. Of three
          // languages, the first holds on Up, the last on Down, and the middle one on neither,
          // while Left and Right hold on all three. A list of one holds in all four directions.
          // Entries without the tick get a blank view of the same size, so the names line up.
          return (
            <ButtonTV
              key={code}
              theme={theme}
              focusableId={self}
              requestFocus={isCurrent}
              nextFocusLeft={self}
              nextFocusRight={self}
              nextFocusUp={isCurrent ? self : undefined}
              nextFocusDown={index === languages.length - 1 ? self : undefined}
              title={nativeName}
              icon={isCurrent ? <Icon name="tick" style={styles.tick} /> : <View style={styles.tick} />}
              onPress={isCurrent ? navigationServices.goBack : () => selectLanguage(code)}
              containerStyle={styles.entry}
            />
          )
        })}
      </ScrollView>
    </View>
  )
})

const SelectLanguagePopup = withFocus(LanguagePanel, Screens.SelectLanguagePopup, {
  isModal: true,
  disableDefaultBackHandler: true,
})

export default SelectLanguagePopup

/**
 * The panel has a fixed height, so a long list scrolls under the title instead of growing the
 * panel.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: dip(800),
    paddingTop: dip(70),
    alignItems: 'center',
    backgroundColor: 'rgba(6, 6, 45, 0.95)',
  },
  title: { ...font700(29, COLORS.grayscale6), marginBottom: dip(50) },
  list: { gap: dip(10), paddingBottom: dip(54) },
  entry: { width: dip(500), justifyContent: 'flex-start', paddingHorizontal: dip(30) },
  tick: { width: dip(25), height: dip(25), marginRight: dip(10) },
})
