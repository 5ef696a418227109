import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTimeout } from '../hooks/useTimeout'
import { navigationServices } from '../navigation/navigationServices'
import { isInBlockedScreens, POPUPS } from '../navigation/screenLists'

const OPENING_MS = 500

/**
 * Keeps touches from a page that has just opened: the second tap of a double tap would press whatever has come to lie
 * below the finger, such as "Delete".
 */
export const TouchShield = () => {
  const [isUp, setIsUp] = useState(false)
  const timeout = useTimeout()

  useEffect(() => {
    let openRoutes: (string | undefined)[] = []
    const raise = () => {
      const key = navigationServices.getCurrentRoute()?.key
      const isBackAgain = openRoutes.includes(key)
      openRoutes = isBackAgain ? openRoutes.slice(0, openRoutes.indexOf(key) + 1) : [...openRoutes.slice(-20), key]
      // A first page of its stack was opened by a tab, and the next tap may choose another one. A PIN entry does no harm.
      if (isBackAgain || !navigationServices.getCoveredScreen() || isInBlockedScreens(POPUPS)) return
      setIsUp(true)
      timeout.start(() => setIsUp(false), OPENING_MS)
    }
    let stopListening: (() => void) | undefined
    navigationServices.whenNavigatorSet(() => {
      stopListening = navigationServices.onScreenChange(raise)
    })
    return () => stopListening?.()
  }, [timeout])

  return isUp ? <View style={styles.shield} testID="touchShield" onStartShouldSetResponder={takeTouch} /> : null
}

const takeTouch = () => true

const styles = StyleSheet.create({
  shield: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 2 },
})
