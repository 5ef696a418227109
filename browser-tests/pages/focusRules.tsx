import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { useCallback, useState } from 'react'
import { Modal, StyleSheet, Text, View } from 'react-native'
import { FocusableView, type FocusableViewProps } from '../../src/focus/FocusableView'
import { FocusScope } from '../../src/focus/FocusScope'
import { rcu } from '../../src/focus/keys/rcu'
import { useHandleRCU } from '../../src/focus/keys/useHandleRCU'
import { withFocusHistory } from '../../src/focus/withFocus'
import { navigationServices } from '../../src/navigation/navigationServices'
import { useBackButton } from '../../src/services/useBackButton'
import { TextField } from '../../src/ui/port/TextField'

interface ButtonProps extends Omit<FocusableViewProps, 'focusableId'> {
  name: string
  group?: string
}

const Button = ({ name, group = 'buttons', ...props }: ButtonProps) => (
  <FocusableView {...props} focusableId={{ group, id: name }} style={styles.button} focusedStyle={styles.focusedButton}>
    <Text>{name}</Text>
  </FocusableView>
)

const HeldKeys = () => {
  const [count, setCount] = useState(0)
  useHandleRCU(
    rcu.RCU_RIGHT_KEY,
    useCallback(() => setCount(count => count + 1), []),
  )
  return <Text testID="rightKeys">{count}</Text>
}

/** A popup inside the screen, which answers Back itself. */
const Popup = ({ onClose }: { onClose: () => void }) => {
  useBackButton(() => {
    onClose()
    return true
  })
  return (
    <FocusScope style={styles.popup}>
      <Button name="Yes" requestFocus onPress={onClose} />
      <Button name="No" />
    </FocusScope>
  )
}

const FocusRules = () => {
  const [removed, setRemoved] = useState<string[]>([])
  const [isDisabled, setIsDisabled] = useState(false)
  const [popup, setPopup] = useState<'none' | 'view' | 'dialog' | 'message'>('none')
  const close = () => setPopup('none')

  return (
    <View style={styles.screen}>
      <View style={styles.row}>
        <Button name="Home" group="menu" requestFocus />
        <Button name="Films" group="menu" />
      </View>
      <View style={styles.row}>
        {['One', 'Two', 'Three']
          .filter(name => !removed.includes(name))
          .map(name => (
            <Button key={name} name={name} group="numbers" onPress={() => setRemoved([...removed, name])} />
          ))}
      </View>
      <View style={styles.row}>
        <Button name="Disable" disabled={isDisabled} onPress={() => setIsDisabled(true)} />
        <Button name="Popup" onPress={() => setPopup('view')} />
        <Button name="Dialog" onPress={() => setPopup('dialog')} />
        <Button name="Message" onPress={() => setPopup('message')} />
      </View>
      <TextField testID="field" style={styles.field} />
      <Button name="Last" group="end" onPress={() => navigationServices.push('DemoScreenWithFocus')} />
      <HeldKeys />
      {popup === 'view' && <Popup onClose={close} />}
      <Modal transparent visible={popup === 'dialog' || popup === 'message'} onRequestClose={close}>
        <View style={styles.popup}>
          {popup === 'dialog' ? <Button name="Fine" requestFocus /> : <Text>Please wait</Text>}
        </View>
      </Modal>
    </View>
  )
}

/** Nothing here can take the focus. */
const EmptyScreen = withFocusHistory(() => <Text>Empty</Text>, 'Empty')

const Stack = createNativeStackNavigator()

rcu.init()
registerRootComponent(() => (
  <NavigationContainer
    ref={navigator => void navigationServices.setNavigator(navigator)}
    onStateChange={navigationServices.onStateChange}
  >
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="FocusRules" component={withFocusHistory(FocusRules, 'FocusRules')} />
      <Stack.Screen name="DemoScreenWithFocus" component={EmptyScreen} options={{ presentation: 'transparentModal' }} />
    </Stack.Navigator>
  </NavigationContainer>
))

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 20, padding: 20 },
  row: { flexDirection: 'row', gap: 20 },
  button: { width: 100, padding: 10, backgroundColor: '#ccc' },
  focusedButton: { backgroundColor: '#0a6' },
  field: { width: 300, padding: 10, backgroundColor: '#eee' },
  popup: { position: 'absolute', top: 200, left: 400, padding: 40, gap: 20, backgroundColor: '#fff' },
})
