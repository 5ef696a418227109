import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import type { Theme } from '@/ui/theme/Theme'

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
  containerStyle: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export const getConfirmButtonStyle = ({ btnBackgroundColorUnfocused }: Theme): ViewStyle => ({
  width: dip(350),
  paddingHorizontal: dip(20),
  backgroundColor: btnBackgroundColorUnfocused,
})

/** The two buttons at the foot of a television popup. Back has the first focus. */
export const ConfirmButtons = ({ back, confirm, isBusy = false, ...look }: ConfirmButtonsProps) => (
  <View style={styles.row}>
    <ButtonV2 {...look} {...back} requestFocus disabled={isBusy} nextFocusRight={confirm.focusableId} />
    <ButtonV2 {...look} {...confirm} loading={isBusy} testID="confirmButton" />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: dip(50) },
})
