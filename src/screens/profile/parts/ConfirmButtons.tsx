import { StyleSheet, View } from 'react-native'
import type { FocusableId } from '../../../focus/focusableId'
import { dip } from '../../../platform/device'
import { ButtonV2 } from '../../../ui/buttons/ButtonV2'
import type { Theme } from '../../../ui/theme/Theme'

interface ButtonProps {
  title: string | undefined
  focusableId: FocusableId
  onPress: () => void
}

interface ConfirmButtonsProps {
  theme: Theme
  back: ButtonProps
  confirm: ButtonProps
  /** Keeps the focus on the confirming button, which shows a spinner. */
  isBusy?: boolean
}

/** The two buttons at the foot of a television popup. Back has the first focus. */
export const ConfirmButtons = ({ theme, back, confirm, isBusy = false }: ConfirmButtonsProps) => (
  <View style={styles.row}>
    <ButtonV2
      {...back}
      theme={theme}
      requestFocus
      disabled={isBusy}
      nextFocusRight={confirm.focusableId}
      containerStyle={styles.button}
    />
    <ButtonV2 {...confirm} theme={theme} loading={isBusy} containerStyle={styles.button} testID="confirmButton" />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: dip(50) },
  button: { width: dip(350), paddingHorizontal: dip(20) },
})
