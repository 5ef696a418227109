import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { observer } from 'mobx-react-lite'
import { Text } from 'react-native'

const { Navigator, Screen } = createNativeStackNavigator()
const Empty = observer(() => <Text>Empty</Text>)

/** The floor of start-up measurements: the application's libraries with one line of text on one screen. */
registerRootComponent(() => (
  <NavigationContainer theme={DefaultTheme}>
    <Navigator screenOptions={{ headerShown: false }}>
      <Screen name="Empty" component={Empty} />
    </Navigator>
  </NavigationContainer>
))
