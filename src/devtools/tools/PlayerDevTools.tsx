import { NavigationRouteContext } from '@react-navigation/native'
import { Dimensions, StyleSheet, View } from 'react-native'
import { Screens } from '@/navigation/Screens'
import { isTV } from '@/platform/device'
import { PlayerScreenMobile } from '@/screens/player/mobile/PlayerScreenMobile'
import { PlayerScreenTV } from '@/screens/player/tv/PlayerScreenTV'

const MARGIN = 200
/** What the touch player's row of buttons needs on an upright phone. */
const MIN_WIDTH = 320
const ROUTE = { key: 'PlayerScreen-developerToolsPlayer0', name: Screens.PlayerScreen }
const PlayerScreen = isTV ? PlayerScreenTV : PlayerScreenMobile

/** The player screen without parameters: it plays the pending asset, if there is one. */
const PlayerDevTools = () => (
  <View style={styles.box}>
    <NavigationRouteContext value={ROUTE}>
      <PlayerScreen />
    </NavigationRouteContext>
  </View>
)

export { PlayerDevTools as PlayerDevToolsMobile, PlayerDevTools as PlayerDevToolsTV }

const { width, height } = Dimensions.get('window')

const styles = StyleSheet.create({
  box: { width: Math.max(width - MARGIN, MIN_WIDTH), height: height - MARGIN, overflow: 'hidden' },
})
