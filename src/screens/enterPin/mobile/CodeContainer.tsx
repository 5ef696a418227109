import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '../../../localization/i18n'
import { usePinCode } from '../../../parental/pin/usePinCode'
import { useValidation, type ValidationOptions } from '../../../parental/pin/useValidation'
import { isTablet } from '../../../platform/device'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font400 } from '../../../ui/fonts'
import { Icon } from '../../../ui/icons/Icon'
import { PIN_PARENTAL_ERROR_SCALE } from '../../../ui/textScales'
import type { Theme } from '../../../ui/theme/Theme'
import { PinField } from '../../../widgets/PinField/PinField'
import type { LockOutProps } from '../enterPinPopupWrapper'

const ICON_SIZE = isTablet ? 32 : 24

type CodeContainerProps = Pick<ValidationOptions, 'type' | 'newPin' | 'onConfirm'> & LockOutProps & { theme: Theme }

export const CodeContainer = ({ wrongPinBlock, minutes, theme, ...validation }: CodeContainerProps) => {
  const { pin, setValue, translateX, reset } = usePinCode()
  const { wrongPin } = useValidation({ pin, ...validation })
  useEffect(() => {
    if (wrongPin) reset()
  }, [wrongPin, reset])

  return (
    <View style={styles.container}>
      {wrongPinBlock ? null : <PinField pin={pin} onChange={setValue} translateX={translateX} />}
      <View style={styles.errorArea} role="alert">
        {wrongPin || wrongPinBlock ? (
          <View style={styles.error}>
            <Icon name="closeCircle" style={styles.errorIcon} />
            <FastText style={[styles.errorText, font400(theme.fontSize * PIN_PARENTAL_ERROR_SCALE, theme.textColor)]}>
              {wrongPinBlock
                ? i18n.t('page.Parental.TooManyAttempts', { minutes })
                : i18n.t('page.Parental.doesntMatch')}
            </FastText>
          </View>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { width: isTablet ? '50%' : '100%', gap: 12, marginTop: 8 },
  errorArea: { minHeight: ICON_SIZE + 24 },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: COLORS.dangerColor,
  },
  errorIcon: { width: ICON_SIZE, height: ICON_SIZE, tintColor: COLORS.iconRed },
  errorText: { flexShrink: 1 },
})
