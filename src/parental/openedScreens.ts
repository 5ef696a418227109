import { action, reaction } from 'mobx'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getFrontScreen } from '@/navigation/screenLists'
import { appStateStore } from '@/stores/appStateStore'
import { ACCESS_LEVEL_ADULT } from './pinConstants'
import { sessionStore } from './sessionStore'

/** The navigator may report the new screen before it has been entered below. */
let isOpening = false

const findOpened = (key: string | undefined): number =>
  sessionStore.openedScreens.findIndex(screen => screen.key === key)

/** The viewer has come to another screen. Unless it is one of the opened ones, they all close. */
const followViewer = (): void => {
  const { openedScreens } = sessionStore
  if (isOpening || !openedScreens.length) return
  const index = findOpened(getFrontScreen()?.key)
  if (index < 0) sessionStore.resetAgeRestriction()
  else if (index < openedScreens.length - 1) sessionStore.returnTo(index)
}

const openAndFind = (open: () => void): string | undefined => {
  isOpening = true
  try {
    open()
  } finally {
    isOpening = false
  }
  return getFrontScreen()?.key
}

const setOpened = action((screens: typeof sessionStore.openedScreens): void => {
  sessionStore.openedScreens = screens
})

/** Does what the PIN was asked for. The screen that is in front then stays open until the viewer leaves it. */
export const openWithPin = (open: () => void): void => {
  const key = openAndFind(open)
  if (!key) return
  const below = sessionStore.openedScreens.slice(0, Math.max(0, findOpened(key)))
  setOpened([...below, { key, level: sessionStore.ageRestrictionLevel }])
}

/** Opens a screen that belongs to what the PIN has opened, such as the player of that film: it needs no PIN again. */
export const openFromHere = (open: () => void): void => {
  if (isOpening) {
    open()
    return
  }
  const { openedScreens, ageRestrictionLevel: level } = sessionStore
  const here = openedScreens.at(-1)
  const isOpened = here !== undefined && here.key === getFrontScreen()?.key
  const key = openAndFind(open)
  if (isOpened && key && findOpened(key) < 0)
    setOpened([...openedScreens.slice(0, -1), { ...here, level }, { key, level }])
  else followViewer()
}

/** Opens another title. What the adult PIN has opened includes it, what a PIN for a rated title has opened doesn't. */
export const openOtherTitle = (open: () => void): void => {
  if (isOpening || sessionStore.ageRestrictionLevel === ACCESS_LEVEL_ADULT) {
    openFromHere(open)
    return
  }
  const here = getFrontScreen()?.key
  open()
  if (sessionStore.openedScreens.length && getFrontScreen()?.key !== here) sessionStore.resetAgeRestriction()
}

/** The player has closed, and with it what was opened there. The screen from which it was opened may still be open. */
export const leavePlayer = (): void => {
  const front = getFrontScreen()
  if (front?.name === Screens.PlayerScreen || findOpened(front?.key) < 0) sessionStore.resetAgeRestriction()
  else followViewer()
}

/** Closes what the PIN has opened when the viewer leaves it, or the application. Returns the disposer. */
export const followOpenedScreens = (): (() => void) => {
  const stops = [
    reaction(() => {
      navigationServices.observeScreen()
      return getFrontScreen()?.key
    }, followViewer),
    reaction(
      () => appStateStore.appState === 'background',
      isAway => isAway && sessionStore.resetAgeRestriction(),
    ),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}

/** Whether the PIN has opened the screen of this route, and the viewer hasn't left it since. Observable. */
export const isScreenOpen = (key: string): boolean => findOpened(key) >= 0

/** Also true while a dialog lies over it. Observable. */
export const isScreenInFront = (key: string): boolean => {
  navigationServices.observeScreen()
  return getFrontScreen()?.key === key
}
