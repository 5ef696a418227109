import { UIDAPresentationTypeEnum } from '@integration'
import { useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import type { TextKey } from '@/localization/TextKey'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isScreenInFront, isScreenOpen } from '@/parental/openedScreens'
import { isTablet } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { SETTINGS_PARENTAL_DESCRIPTION_SCALE, SETTINGS_PARENTAL_SECTION_TITLE_SCALE } from '@/ui/textScales'
import { isDrovi } from '@/ui/theme/isDrovi'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { SectionHeader } from '../../parts/SectionHeader'
import { SectionScreen } from '../../parts/SectionScreen'
import { type PinPopupRequest, showPinPopup } from '../../showPinPopup'
import { getAgeLimitTitle } from '../getAgeLimitTitle'
import { useAgeRestrictionPicker } from '../useAgeRestrictionPicker'
import { usePinPopupSettings } from '../usePinPopupSettings'
import { AgeRestrictionPicker } from './AgeRestrictionPicker'

const Settings = observer(() => {
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.parental_control)
  const picker = useAgeRestrictionPicker()
  const { newParentalPin, newPurchasePin } = usePinPopupSettings()
  const titleStyle = [font400(theme.fontSize * SETTINGS_PARENTAL_SECTION_TITLE_SCALE, COLORS.grayscale6), styles.title]
  const pinButton = (title: TextKey, request: PinPopupRequest) => (
    <ButtonMobile
      theme={theme}
      title={i18n.t(title)}
      numberOfLines={2}
      onPress={() => showPinPopup(request)}
      containerStyle={[
        styles.button,
        { backgroundColor: isDrovi() ? theme.btnBackgroundColorUnfocused : COLORS.light20 },
      ]}
    />
  )

  return (
    <SectionScreen theme={theme}>
      <SectionHeader theme={theme} title={i18n.t('page.Settings.parentalControl')} />
      <ScrollView contentContainerStyle={styles.content}>
        <FastText style={font400(theme.fontSize * SETTINGS_PARENTAL_DESCRIPTION_SCALE, COLORS.grayscale6)}>
          {i18n.t('page.Parental.protectKids')}
        </FastText>
        <FastText style={titleStyle}>{getAgeLimitTitle()}</FastText>
        <View style={styles.box}>
          <AgeRestrictionPicker {...picker} theme={theme} />
          {pinButton('page.Parental.changeParentalPin', newParentalPin)}
        </View>
        <FastText style={titleStyle}>{i18n.t('page.Parental.purchaseProtectionSmall')}</FastText>
        <View style={styles.box}>{pinButton('page.Parental.changePurchasePin', newPurchasePin)}</View>
      </ScrollView>
    </SectionScreen>
  )
})

/** Closes when the viewer leaves it, also in standby: whoever comes back needs the PIN again. */
export const ParentalControlMobile = observer(() => {
  const { key } = useRoute()
  const isOpen = isScreenOpen(key)
  const isLeft = !isOpen && isScreenInFront(key)
  useEffect(() => {
    if (isLeft) navigationServices.returnTo(Screens.ProfileScreen)
  }, [isLeft])
  return isOpen ? <Settings /> : null
})

const styles = StyleSheet.create({
  content: { paddingHorizontal: isTablet ? 25 : 16, paddingVertical: 20 },
  title: { marginTop: 30, marginBottom: 8 },
  box: { padding: 16, backgroundColor: COLORS.light10, alignItems: isTablet ? 'flex-start' : 'stretch' },
  button: { height: 'auto', minHeight: 44, paddingVertical: 8 },
})
