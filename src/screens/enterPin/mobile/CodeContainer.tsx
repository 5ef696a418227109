import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { usePinCode } from '@/parental/pin/usePinCode'
import { useValidation, type ValidationOptions } from '@/parental/pin/useValidation'
import { PinPopupTypes } from '@/parental/pinConstants'
import { isTablet } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { font400 } from '@/ui/fonts'
import { PIN_PARENTAL_ERROR_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { noop } from '@/utils/noop'
import { PinErrorBanner } from '@/widgets/PinField/PinErrorBanner'
import { PinField } from '@/widgets/PinField/PinField'
import type { LockOutProps } from '../enterPinPopupWrapper'

const ICON_SIZE = isTablet ? 32 : 24

type CodeContainerProps = Pick<ValidationOptions, 'type' | 'newPin' | 'onConfirm'> &
  LockOutProps & { theme: Theme; title: string | undefined }

export const CodeContainer = ({ wrongPinBlock, minutes, theme, title, ...validation }: CodeContainerProps) => {
  const { pin, setValue, translateX, reset } = usePinCode()
  const { wrongPin, isChecking } = useValidation({ pin, onSaveFailed: reset, ...validation })
  useEffect(() => {
    if (wrongPin) reset()
  }, [wrongPin, reset])

  // The title of an access popup may only ask for the viewer's age.
  const label = validation.type === PinPopupTypes.Access ? i18n.t('page.Parental.enterPinCode') : title
  const wrongPinText = wrongPin ? i18n.t('page.Parental.doesntMatch') : undefined
  return (
    <View style={styles.container}>
      {wrongPinBlock ? null : (
        <PinField label={label} pin={pin} onChange={isChecking ? noop : setValue} translateX={translateX} />
      )}
      <PinErrorBanner
        text={wrongPinBlock ? i18n.t('page.Parental.TooManyAttempts', { minutes }) : wrongPinText}
        font={font400(theme.fontSize * PIN_PARENTAL_ERROR_SCALE, theme.textColor)}
        iconSize={ICON_SIZE}
        iconColor={COLORS.iconRed}
        style={styles.errorArea}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { width: isTablet ? '50%' : '100%', gap: 12, marginTop: 8 },
  errorArea: { minHeight: ICON_SIZE + 24 },
})
