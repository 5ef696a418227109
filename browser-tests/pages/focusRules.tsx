import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { useCallback, useState } from 'react'
import { Modal, StyleSheet, Text, View } from 'react-native'
import { FocusableView, type FocusableViewProps } from '../../src/focus/FocusableView'
import { FocusScope } from '../../src/focus/FocusScope'
import { focusRegistry, setFocusToDefault } from '../../src/focus/focusRegistry'
import { rcu } from '../../src/focus/keys/rcu'
import { useHandleRCU } from '../../src/focus/keys/useHandleRCU'
import { withFocusHistory } from '../../src/focus/withFocus'
import { navigationServices } from '../../src/navigation/navigationServices'
import { Screens } from '../../src/navigation/Screens'
import FocusableList from '../../src/ui/focusableList/FocusableList'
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

const goHome = () => setFocusToDefault()

/** On "Jump", a handler of the left arrow sends the focus to the default. */
const Menu = () => {
  const [visits, setVisits] = useState<string[]>([])
  const menuButton = (name: string) => ({ name, group: 'menu', onFocus: () => setVisits(names => [...names, name]) })
  useHandleRCU(rcu.RCU_LEFT_KEY, goHome, { skip: visits.at(-1) !== 'Jump' })
  return (
    <View style={styles.row}>
      <Button {...menuButton('Home')} requestFocus />
      <Button {...menuButton('Films')} />
      <Button {...menuButton('Days')} onPress={() => navigationServices.push(Screens.DemoScreenWithFocus)} />
      <Button {...menuButton('Jump')} />
      <Text testID="menuFocus">{visits.join(' ')}</Text>
    </View>
  )
}

const openEmptyScreen = () => navigationServices.push(Screens.DemoModalWithFocus)

const Popup = ({ onClose, onDelete }: { onClose: () => void; onDelete: () => void }) => (
  <FocusScope onRequestClose={onClose} style={styles.popup}>
    <Button name="Yes" requestFocus onPress={onClose} />
    <Button name="No" onPress={openEmptyScreen} />
    <Button name="Delete" onPress={onDelete} />
  </FocusScope>
)

/** A list that is its screen's default. Its last item deletes itself, and the others open a screen. */
const DaysScreen = withFocusHistory(() => {
  const [days, setDays] = useState(['Monday', 'Tuesday', 'Wednesday'])
  const [index, setIndex] = useState(0)
  const [isFocused, setIsFocused] = useState(false)
  return (
    <FocusableList
      horizontal
      requestFocus
      focusableId={{ group: 'days', id: 'days' }}
      data={days}
      renderItem={({ item, focused }) => <Text testID={focused ? 'focusedDay' : undefined}>{item}</Text>}
      isFocused={isFocused}
      focusedItemIndex={index}
      setFocusedItemIndex={setIndex}
      itemsFitInScreen={5}
      estimatedItemSize={100}
      spaceBetweenItem={0}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onPress={({ index }) => (index === days.length - 1 ? setDays(days.slice(0, index)) : openEmptyScreen())}
    />
  )
}, 'Days')

const FocusRules = () => {
  const [removed, setRemoved] = useState<string[]>([])
  const [isDisabled, setIsDisabled] = useState(false)
  const [popup, setPopup] = useState<'none' | 'view' | 'dialog' | 'message'>('none')
  const close = () => setPopup('none')
  const deletePopupButton = () => {
    setRemoved([...removed, 'Popup'])
    close()
  }

  return (
    <View style={styles.screen}>
      <Menu />
      <View style={styles.row}>
        {['One', 'Two', 'Three']
          .filter(name => !removed.includes(name))
          .map(name => (
            <Button key={name} name={name} group="numbers" onPress={() => setRemoved([...removed, name])} />
          ))}
      </View>
      <View style={styles.row}>
        <Button name="Disable" disabled={isDisabled} onPress={() => setIsDisabled(true)} />
        {!removed.includes('Popup') && <Button name="Popup" onPress={() => setPopup('view')} />}
        <Button name="Dialog" onPress={() => setPopup('dialog')} />
        <Button name="Message" onPress={() => setPopup('message')} />
      </View>
      <TextField testID="field" style={styles.field} />
      <Button name="Last" group="end" onPress={openEmptyScreen} />
      <HeldKeys />
      {popup === 'view' && <Popup onClose={close} onDelete={deletePopupButton} />}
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

// `press` asks it when OK is heard.
Object.assign(globalThis, { lumo: { focusRegistry } })
rcu.init()
registerRootComponent(() => (
  <NavigationContainer
    ref={navigator => void navigationServices.setNavigator(navigator)}
    onStateChange={navigationServices.onStateChange}
  >
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="FocusRules" component={withFocusHistory(FocusRules, 'FocusRules')} />
      <Stack.Screen name={Screens.DemoScreenWithFocus} component={DaysScreen} />
      <Stack.Screen
        name={Screens.DemoModalWithFocus}
        component={EmptyScreen}
        options={{ presentation: 'transparentModal' }}
      />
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
