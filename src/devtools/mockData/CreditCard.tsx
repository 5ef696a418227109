/*
 * Lets a tester type the ending of a card number and save it as a mock. Typing goes to
 * setNewDigits, Set calls saveLastDigits and Clear calls resetMockLastDigits, so the screen keeps
 * no state of its own and the hook owns it all.
 */
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { CARD_DIGITS, useMockCreditCard } from '@/stores/mockData/useMockData'
import { DTButton } from '../frame/DTButton'
import { DTLabelSmall } from '../frame/DTLabel'
import { DTTextInput } from '../frame/DTTextInput'
import { MockCreditCardDescription } from './descriptions'
import { MockDataLayout } from './MockDataLayout'

/** Sets the last digits of the card number that a rental shows. */
export const CreditCard = () => {
  // The typed and the saved digits are separate values: the field is bound to newDigits, while the
  // label above it reads mockLastDigits. A saved 1234 gives xxxx-xxxx-xxxx-1234, and an empty
  // value gives four underscores.
  const { mockLastDigits, newDigits, setNewDigits, saveLastDigits, resetMockLastDigits } = useMockCreditCard()
  return (
    <MockDataLayout description={MockCreditCardDescription}>
      <DTLabelSmall>Enter last 4 digits of credit card:</DTLabelSmall>
      <DTLabelSmall>{`xxxx-xxxx-xxxx-${mockLastDigits || '____'}`}</DTLabelSmall>
      <DTTextInput
        value={newDigits}
        onChangeText={setNewDigits}
        keyboardType="numeric"
        maxLength={CARD_DIGITS}
        autoFocus
      />
      <DTButton title="Set" focusId="buttonSetCreditCard4Digits" style={styles.button} onPress={saveLastDigits} />
      <DTButton title="Clear" focusId="buttonResetMockLastDigits" style={styles.button} onPress={resetMockLastDigits} />
    </MockDataLayout>
  )
}

const styles = StyleSheet.create({
  button: { width: dip(700), marginTop: dip(20) },
})
