/*
 * Takes the purchase PIN on phones and tablets and starts the check with the last digit, without a
 * confirm button. usePinCode holds the typed text, and usePurchasePinCheck decides whether
 * onConfirm runs or the field is emptied. One message area above the digits shows either the note
 * or the current problem.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { usePinCode } from '@/parental/pin/usePinCode'
import { PIN_LENGTH } from '@/parental/pinConstants'
import { isTablet } from '@/platform/device'
import { font400 } from '@/ui/fonts'
import { POPUP_ALLTEXTS_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { PinErrorBanner } from '@/widgets/PinField/PinErrorBanner'
import { PinField } from '@/widgets/PinField/PinField'
import { usePurchasePinCheck } from '../hooks/usePurchasePinCheck'
import { PopupText } from './PopupText'

interface CodeContainerProps {
  theme: Theme
  /** Runs for an accepted purchase PIN. Typing is ignored until it has settled. */
  onConfirm: () => Promise<void>
  errorText?: string
  /** What the last digit does. */
  note: string
}

export const CodeContainer = observer((props: CodeContainerProps) => {
  const { theme, onConfirm, note, errorText = i18n.t('page.Purchase.incorrectPin') } = props
  const { pin, setValue, translateX, reset } = usePinCode()
  const [isWrongPin, setIsWrongPin] = useState(false)
  const { checkPin, isBusy, lockText } = usePurchasePinCheck({
    onAccepted: () => {
      Keyboard.dismiss()
      return onConfirm()
    },
    // The field is emptied on each refusal, but without an answer from the check isWrong is false
    // and no error text appears.
    onRefused: isWrong => {
      setIsWrongPin(isWrong)
      reset()
    },
  })

  const onChange = (text: string) => {
    // The same text reported twice must not clear the error or check a full PIN again.
    if (isBusy || lockText || text === pin) return
    setValue(text)
    setIsWrongPin(false)
    if (text.length === PIN_LENGTH) void checkPin(text)
  }

  // A lock outranks a wrong PIN, so the viewer reads how long to wait. With neither, the note is
  // shown.
  const problem = lockText ?? (isWrongPin ? errorText : undefined)
  return (
    <View style={styles.container}>
      {/* Above the digits: what is below them can lie behind the keyboard. */}
      <View style={styles.message}>
        {problem ? null : <PopupText theme={theme}>{note}</PopupText>}
        <PinErrorBanner
          text={problem}
          font={font400(theme.fontSize * POPUP_ALLTEXTS_SCALE, theme.textColor)}
          iconSize={28}
          iconColor={theme.btnTextColor}
        />
      </View>
      <PinField
        label={i18n.t('page.Purchase.enterPurchasePin')}
        pin={pin}
        onChange={onChange}
        translateX={translateX}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  container: { alignSelf: 'center', width: '100%', maxWidth: isTablet ? 362 : 300, marginBottom: 16 },
  message: { minHeight: 48, justifyContent: 'center' },
})
