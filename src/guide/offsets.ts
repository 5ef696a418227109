import { getShownTime } from '@integration'
import type { Animated } from 'react-native'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { debounce } from '@/utils/debounce'
import { epgStore } from './EpgStore'
import { durationToWidth, SCROLL_GRID_TIME_FACTOR, widthToDuration } from './geometry'
import { clampMinutes } from './limits'

/** The inverse of the store's `horizontalOffset`. */
export const getSelectedTimeInMinutes = (horizontalOffset: number): number =>
  (epgStore.anchorTime - widthToDuration(horizontalOffset)) / ONE_MINUTE_MILLISECONDS

/** The horizontal offset at which a fling ends. */
export const getHorizontalPosition = (velocity: number): number => {
  const minutes = clampMinutes(Math.round(epgStore.selectedTimeInMinutes - velocity / SCROLL_GRID_TIME_FACTOR))
  return durationToWidth(epgStore.anchorTime - minutes * ONE_MINUTE_MILLISECONDS)
}

/** From the centre of the screen to the present, before the grid's translation. */
export const getLiveIndicatorOffset = (): number => durationToWidth(getShownTime() - epgStore.anchorTime)

/** Lets the store follow an animation. Removes only its own listener, since views listen to the value too. */
const createFollower = (animated: Animated.Value, follow: (value: number) => void) => {
  const followSoon = debounce(follow, 0)
  let listener: string | undefined
  return {
    start() {
      listener ??= animated.addListener(({ value }) => followSoon(value))
    },
    stop() {
      if (listener !== undefined) animated.removeListener(listener)
      listener = undefined
      followSoon.flush()
    },
  }
}

const horizontal = createFollower(epgStore.horizontalOffsetValue, value =>
  epgStore.setSelectedTimeInMinutes(getSelectedTimeInMinutes(value)),
)
const vertical = createFollower(epgStore.verticalOffsetValue, value => epgStore.setVerticalOffset(-value))

export const addListenerToHorizontalOffsetValue = (): void => {
  epgStore.isHorizontalOffsetAnimated = true
  horizontal.start()
}

export const removeHorizontalOffsetValueListeners = (): void => {
  horizontal.stop()
  epgStore.isHorizontalOffsetAnimated = false
}

export const addListenerToVerticalOffsetValue = vertical.start
export const removeVerticalOffsetValueListeners = vertical.stop
