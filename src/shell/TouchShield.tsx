import { useEffect, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native'
import { createPressMemory } from '@/focus/createPressMemory'
import { useTimeout } from '@/hooks/useTimeout'
import { navigationServices } from '@/navigation/navigationServices'
import { getScreensList, isInBlockedScreens, POPUPS, ScreensListEnum } from '@/navigation/screenLists'
import { toPagePlace } from '@/platform/page'

/** A tap there does no harm, and a viewer may well drag at once. */
const HARMLESS_SCREENS = [...POPUPS, ...getScreensList([ScreensListEnum.Playback, ScreensListEnum.Epg])]

/** Points between the two taps of a double tap, at most. */
const REACH = 50

const memory = createPressMemory()
let lastTouch = { x: 0, y: 0 }

/** For each touch, wherever it is. */
export const noteTouch = ({ nativeEvent }: GestureResponderEvent): void => {
  memory.press()
  const [touch] = nativeEvent.changedTouches
  if (touch) lastTouch = toPagePlace(touch)
}

/**
 * Keeps the second tap of a double tap from what has come to lie below the finger, such as "Delete". A page that has
 * just opened takes no touch at all. One that something else has lain over takes them elsewhere: the viewer knows it,
 * and may drag at once.
 */
export const TouchShield = () => {
  const [area, setArea] = useState<ViewStyle>()
  const timeout = useTimeout()

  useEffect(() => {
    let openRoutes: (string | undefined)[] = []
    const raise = () => {
      const key = navigationServices.getCurrentRoute()?.key
      if (key === openRoutes.at(-1)) return
      const isBackAgain = openRoutes.includes(key)
      openRoutes = isBackAgain ? openRoutes.slice(0, openRoutes.indexOf(key) + 1) : [...openRoutes.slice(-20), key]
      // A first page of its stack was opened by a tab, and the next tap may choose another one.
      const isHarmless = !navigationServices.getCoveredScreen() || isInBlockedScreens(HARMLESS_SCREENS)
      if (isBackAgain) setArea(getTouchedArea())
      else setArea(isHarmless ? undefined : StyleSheet.absoluteFill)
      // Counted from when the page is drawn.
      timeout.start(() => timeout.start(() => setArea(undefined), memory.getQuickPressMs()), 0)
    }
    let stopListening: (() => void) | undefined
    navigationServices.whenNavigatorSet(() => {
      stopListening = navigationServices.onScreenChange(raise)
    })
    return () => stopListening?.()
  }, [timeout])

  return area ? <View style={[styles.shield, area]} testID="touchShield" onStartShouldSetResponder={takeTouch} /> : null
}

const takeTouch = () => true

const getTouchedArea = (): ViewStyle => ({
  position: 'absolute',
  left: lastTouch.x - REACH,
  top: lastTouch.y - REACH,
  width: 2 * REACH,
  height: 2 * REACH,
})

const styles = StyleSheet.create({
  shield: { zIndex: 2 },
})
