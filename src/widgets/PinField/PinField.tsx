import { Animated, StyleSheet, View } from 'react-native'
import { useAnimateInput } from '@/parental/pin/useAnimateInput'
import { useInputAutoFocus } from '@/parental/pin/useInputAutoFocus'
import { PIN_PLACES } from '@/parental/pinConstants'
import { COLORS } from '@/ui/colors'
import { TextField } from '@/ui/port/TextField'

interface PinFieldProps {
  /** For screen readers: which PIN it takes. */
  label: string | undefined
  pin: string
  onChange: (pin: string) => void
  /** The shake, from `usePinCode`. */
  translateX: Animated.Value
}

/** Four cells for phones and tablets, under an invisible text field that takes the taps and the typing. */
export const PinField = ({ label, pin, onChange, translateX }: PinFieldProps) => {
  const { opacity, keyboardHidden } = useAnimateInput(pin)
  const { inputRef } = useInputAutoFocus()
  return (
    <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
      {PIN_PLACES.map(place => (
        <View key={place} style={styles.cell}>
          {place < pin.length ? <View testID="pinDot" style={styles.dot} /> : null}
          {place === pin.length && !keyboardHidden ? <Animated.View style={[styles.caret, { opacity }]} /> : null}
        </View>
      ))}
      <TextField
        ref={inputRef}
        value={pin}
        // A numeric keyboard also has signs and separators.
        onChangeText={text => onChange(text.replace(/\D/g, ''))}
        keyboardType="numeric"
        secureTextEntry
        returnKeyType="none"
        autoComplete="off"
        caretHidden
        disableFullscreenUI
        aria-label={label}
        testID="pinField"
        style={styles.input}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  cell: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: COLORS.light10,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.grayscale6 },
  caret: { width: 1, height: 24, backgroundColor: COLORS.grayscale6 },
  // Fully transparent, it would take no taps on iOS; below 16 points a phone's browser would zoom in.
  input: { position: 'absolute', inset: 0, opacity: 0.01, color: COLORS.transparent, fontSize: 16 },
})
