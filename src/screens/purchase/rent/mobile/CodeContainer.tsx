import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { i18n } from '../../../../localization/i18n'
import { usePinCode } from '../../../../parental/pin/usePinCode'
import { PIN_LENGTH } from '../../../../parental/pinConstants'
import { isTablet } from '../../../../platform/device'
import { COLORS } from '../../../../ui/colors'
import { FastText } from '../../../../ui/FastText'
import { font400 } from '../../../../ui/fonts'
import { Icon } from '../../../../ui/icons/Icon'
import { POPUP_ALLTEXTS_SCALE } from '../../../../ui/textScales'
import type { Theme } from '../../../../ui/theme/Theme'
import { PinField } from '../../../../widgets/PinField/PinField'
import { usePurchasePinCheck } from '../hooks/usePurchasePinCheck'

interface CodeContainerProps {
  theme: Theme
  /** Runs for an accepted purchase PIN. Typing is ignored until it has settled. */
  onConfirm: () => Promise<void>
  errorText?: string
}

export const CodeContainer = observer((props: CodeContainerProps) => {
  const { theme, onConfirm, errorText = i18n.t('page.Purchase.incorrectPin') } = props
  const { pin, setValue, translateX, reset } = usePinCode()
  const [isWrongPin, setIsWrongPin] = useState(false)
  const { checkPin, isBusy, lockText } = usePurchasePinCheck({
    onAccepted: () => {
      Keyboard.dismiss()
      return onConfirm()
    },
    onRefused: () => {
      setIsWrongPin(true)
      reset()
    },
  })

  const onChange = (text: string) => {
    if (isBusy || lockText || text === pin) return
    setValue(text)
    setIsWrongPin(false)
    if (text.length === PIN_LENGTH) void checkPin(text)
  }

  const error = lockText ?? (isWrongPin ? errorText : undefined)
  return (
    <View style={styles.container}>
      <PinField pin={pin} onChange={onChange} translateX={translateX} />
      <View style={styles.errorArea} role="alert">
        {error ? (
          <View style={styles.error}>
            <Icon name="closeCircle" style={[styles.errorIcon, { tintColor: theme.btnTextColor }]} />
            <FastText style={[styles.errorText, font400(theme.fontSize * POPUP_ALLTEXTS_SCALE, theme.textColor)]}>
              {error}
            </FastText>
          </View>
        ) : null}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  container: { alignSelf: 'center', width: '100%', maxWidth: isTablet ? 362 : 300 },
  errorArea: { minHeight: 70, justifyContent: 'center', paddingVertical: 8 },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: COLORS.dangerColor,
  },
  errorIcon: { width: 28, height: 28 },
  errorText: { flexShrink: 1 },
})
