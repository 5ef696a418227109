import { appStore } from '@integration'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { DEFAULT_FOCUSABLE } from '@/focus/knownFocusables'
import { withFocus } from '@/focus/withFocus'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip, isPhone, isTV } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { FastText } from '@/ui/FastText'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import type { Theme } from '@/ui/theme/Theme'
import { PopupContainer } from '@/widgets/popups/PopupContainer'
import { getPopupTextStyles } from '../../parts/getPopupTextStyles'
import { MobilePopup } from '../../parts/MobilePopup'

interface FrequencyProps {
  theme: Theme
  /** Epoch milliseconds; 0 when unknown. */
  frequencyNextDeviceAction: number
}

const BACK_ID = { group: FocusableGroups.modalButtons, id: DEFAULT_FOCUSABLE }

export const useDeviceRemovalFrequencyContent = ({ theme, frequencyNextDeviceAction }: FrequencyProps) => ({
  ...getPopupTextStyles(theme),
  date: frequencyNextDeviceAction ? formatDateTime(frequencyNextDeviceAction, 'dayMonthYearHoursMinutes') : undefined,
  goBack: navigationServices.goBack,
})

export const DeviceRemovalFrequencyContent = (props: FrequencyProps) => {
  const { titleStyle, textStyle, date, goBack } = useDeviceRemovalFrequencyContent(props)
  return (
    <>
      <View style={isTV ? styleHelpers.flexOneCentered : isPhone && styles.narrow}>
        <FastText style={titleStyle}>{i18n.t('page.DeviceRemovalFrequency.title')}</FastText>
        <FastText style={textStyle}>{i18n.t('page.DeviceRemovalFrequency.cantLogOut')}</FastText>
        {date ? (
          <FastText style={titleStyle}>
            {i18n.t('page.DeviceRemovalFrequency.logoutPossibleAt')} {date}
          </FastText>
        ) : null}
      </View>
      {isTV && (
        <ButtonV2
          theme={props.theme}
          title={i18n.t('page.DeleteDevice.back')}
          focusableId={BACK_ID}
          requestFocus
          onPress={goBack}
          style={styles.button}
          testID="frequencyBack"
        />
      )}
    </>
  )
}

const FrequencyModal = () => {
  const theme = getRootTheme()
  const nextAction = appStore.concurrencyStore.household?.frequencyNextDeviceAction ?? 0
  const content = <DeviceRemovalFrequencyContent theme={theme} frequencyNextDeviceAction={nextAction} />
  if (!isTV) return <MobilePopup theme={theme}>{content}</MobilePopup>
  return (
    <PopupContainer theme={theme} onRequestClose={navigationServices.goBack}>
      {content}
    </PopupContainer>
  )
}

/** Says from when the household may remove a device again. */
export const DeviceRemovalFrequencyModal = isTV
  ? withFocus(FrequencyModal, Screens.DeviceRemovalFrequencyModal, { isModal: true, disableDefaultBackHandler: true })
  : FrequencyModal

const styles = StyleSheet.create({
  narrow: { maxWidth: 300 },
  button: { width: dip(350), marginBottom: dip(59) },
})
