/*
 * Works out the size of the video at the top of a page and passes its frame to the native player.
 * Phones derive the height from the width, while tablets use a fixed height for the layout and the
 * whole window for the video.
 */
import { Dimensions } from 'react-native'
import { isAndroid, isTablet, SCREEN_HEIGHT_MOBILE } from '../../platform/device'
import type { ScreenSize } from '../../platform/profile'
import { setNativePlayerFrame } from '../../player/bridge/nativeCommands'
import { BOTTOM_TAB_MENU_HEIGHT, MOBILE_HEADER_HEIGHT } from '../../ui/layout'

export const RAIL_DEFAULT_HEIGHT = 180
export const TABLET_MAXI_HEIGHT =
  SCREEN_HEIGHT_MOBILE - MOBILE_HEADER_HEIGHT - BOTTOM_TAB_MENU_HEIGHT - (isAndroid ? 60 : 30)

const HEIGHT_TO_WIDTH = 0.56

/**
 * On a phone 400 points of width give 224 of height, just under the 225 of 16:9.
 */
export const calculateMaxiPlayerHeight = (width: number): number =>
  isTablet ? TABLET_MAXI_HEIGHT : Math.round(width * HEIGHT_TO_WIDTH)

/** On a phone the video lies under the header; on a tablet it fills the window behind the page. */
export const setMaxiPlayerFrame = (width: number, height: number): void =>
  isTablet
    ? setNativePlayerFrame(width, height, 0)
    : setNativePlayerFrame(width, calculateMaxiPlayerHeight(width), MOBILE_HEADER_HEIGHT)

/**
 * Reads the window at the time of the call; a later rotation needs another call.
 */
export const getRealDimensions = (): ScreenSize => {
  const { width, height } = Dimensions.get('window')
  return { width, height }
}
