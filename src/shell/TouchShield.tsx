import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { createPressMemory } from '@/focus/createPressMemory'
import { useTimeout } from '@/hooks/useTimeout'
import { navigationServices } from '@/navigation/navigationServices'
import { getScreensList, isInBlockedScreens, POPUPS, ScreensListEnum } from '@/navigation/screenLists'

/** A tap there does no harm, and a viewer may well drag at once. */
const HARMLESS_SCREENS = [...POPUPS, ...getScreensList([ScreensListEnum.Playback, ScreensListEnum.Epg])]

const memory = createPressMemory()

/** For each touch, wherever it is. */
export const noteTouch = memory.press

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
      // A first page of its stack was opened by a tab, and the next tap may choose another one.
      if (isBackAgain) setIsUp(false)
      if (isBackAgain || !navigationServices.getCoveredScreen() || isInBlockedScreens(HARMLESS_SCREENS)) return
      setIsUp(true)
      // Counted from when the page is drawn.
      timeout.start(() => timeout.start(() => setIsUp(false), memory.getQuickPressMs()), 0)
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
