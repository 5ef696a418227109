import { ScrollView, StyleSheet, View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import { useProfileSelectLanguagePopup } from './useProfileSelectLanguagePopup'

const LanguageList = () => {
  const popup = useProfileSelectLanguagePopup(useRouteParams<'ProfileSelectLanguagePopup'>())
  return (
    <PopupContainerNoModal
      theme={popup.theme}
      contentContainerStyle={popup.containerStyle}
      onRequestClose={popup.onBackPressed}
    >
      <FastText style={styles.title}>{popup.popupTitle}</FastText>
      <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
        {popup.enrichedLanguagesList.map((entry, index) => (
          <ButtonTV
            key={entry.focusableId.id}
            {...entry}
            theme={popup.theme}
            icon={index === 0 ? <Icon name="tick" style={styles.tick} /> : <View style={styles.tick} />}
            containerStyle={styles.entry}
            focusedStyle={popup.focusedStyle}
          />
        ))}
      </ScrollView>
    </PopupContainerNoModal>
  )
}

export const ProfileSelectLanguagePopup = withFocusHistory(LanguageList, Screens.ProfileSelectLanguagePopup, {
  isModal: true,
  disableDefaultBackHandler: true,
})

const styles = StyleSheet.create({
  title: { ...font600(50, COLORS.grayscale6), marginBottom: dip(83) },
  list: { gap: dip(10) },
  entry: { width: dip(500), justifyContent: 'flex-start', paddingHorizontal: dip(30) },
  tick: { width: dip(25), height: dip(25), marginRight: dip(10) },
})
