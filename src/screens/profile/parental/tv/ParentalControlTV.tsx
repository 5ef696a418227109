import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { SETTINGS_PARENTAL_DESCRIPTION_SCALE, SETTINGS_PARENTAL_SECTION_TITLE_SCALE } from '@/ui/textScales'
import { isDrovi } from '@/ui/theme/isDrovi'
import { PopupTypesEnum } from '../../profileEnums'
import { getAgeLimitTitle } from '../getAgeLimitTitle'
import { AgeRestrictionSelect } from './AgeRestrictionSelect'
import { useParentalControl } from './useParentalControl'

const PARENTAL_PIN_ID = { group: FocusableGroups.profileParentalButtons, id: 'changeParentalPin' }
const PURCHASE_PIN_ID = { group: FocusableGroups.profileParentalButtons, id: 'changePurchasePin' }

export const ParentalControlTV = observer(() => {
  const section = useParentalControl()
  const { theme, nextFocusLeft, currentlyClosedPopupType, onBlur } = section
  const titleStyle = [font600(theme.fontSize * SETTINGS_PARENTAL_SECTION_TITLE_SCALE, COLORS.grayscale6), styles.title]
  const pinButton = (focusableId: FocusableId, popupType: PopupTypesEnum) => ({
    theme,
    focusableId,
    nextFocusLeft,
    nextFocusRight: focusableId,
    nextFocusDown: PURCHASE_PIN_ID,
    requestFocus: currentlyClosedPopupType === popupType,
    onBlur: () => onBlur(popupType),
    titleFontSize: theme.fontSize,
    titleFontModificator: font600,
    containerStyle: [styles.button, { backgroundColor: isDrovi() ? COLORS.droviSkyBlue : COLORS.light10 }],
    shadowProps: styles.shadow,
  })

  return (
    <View style={styles.section}>
      <FastText style={font400(theme.fontSize * SETTINGS_PARENTAL_DESCRIPTION_SCALE, COLORS.grayscale6)}>
        {i18n.t('page.Parental.protectKids')}
      </FastText>
      <FastText style={titleStyle}>{getAgeLimitTitle()}</FastText>
      <AgeRestrictionSelect
        theme={theme}
        ages={section.ages}
        value={section.currentAgeLimit}
        setValue={section.onAgeButtonPress}
        requestFocusEnabled={currentlyClosedPopupType === PopupTypesEnum.ENTRANCE_PIN_SUCCESS}
        nextFocusLeft={nextFocusLeft}
        nextFocusDown={PARENTAL_PIN_ID}
        onBlur={() => onBlur(PopupTypesEnum.ENTRANCE_PIN_SUCCESS)}
      />
      <ButtonV2
        {...pinButton(PARENTAL_PIN_ID, PopupTypesEnum.CHANGE_PARENTAL_PIN)}
        title={i18n.t('page.Parental.changeParentalPin')}
        nextFocusUp={section.currentAgeId}
        onPress={section.onChangeParentalPinPress}
      />
      <FastText style={titleStyle}>{i18n.t('page.Parental.purchaseProtectionSmall')}</FastText>
      <ButtonV2
        {...pinButton(PURCHASE_PIN_ID, PopupTypesEnum.CHANGE_PURCHASE_PIN)}
        title={i18n.t('page.Parental.changePurchasePin')}
        onPress={section.onChangePurchasePinPress}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  section: { marginRight: dip(41) },
  title: { marginTop: dip(35), marginBottom: dip(20) },
  button: { height: dip(93), justifyContent: 'flex-start', paddingHorizontal: dip(38), marginTop: dip(10) },
  shadow: {
    elevation: 4,
    shadowColor: COLORS.dark80,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.25,
    shadowRadius: 5,
  },
})
