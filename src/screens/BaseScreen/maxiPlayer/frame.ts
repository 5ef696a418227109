import {
  getMobileScreenDimensions,
  isAndroid,
  isTablet,
  SCREEN_HEIGHT_MOBILE,
  useMobileScreenDimensions,
} from '@/platform/device'
import type { ScreenSize } from '@/platform/profile'
import { setNativePlayerFrame } from '@/player/bridge/nativeCommands'
import { BOTTOM_TAB_MENU_HEIGHT, MOBILE_HEADER_HEIGHT } from '@/ui/layout'

export const RAIL_DEFAULT_HEIGHT = 180
export const TABLET_MAXI_HEIGHT =
  SCREEN_HEIGHT_MOBILE - MOBILE_HEADER_HEIGHT - BOTTOM_TAB_MENU_HEIGHT - (isAndroid ? 60 : 30)

const HEIGHT_TO_WIDTH = 0.56

/** The video fills the window behind the page. Otherwise it lies under the header, as on a phone. */
export const isVideoBehindPage = ({ width, height }: ScreenSize): boolean => isTablet && width > height

export const useIsVideoBehindPage = (): boolean => isVideoBehindPage(useMobileScreenDimensions())

/** Without a height, a tablet lies on its side. */
export const calculateMaxiPlayerHeight = (width: number, height = 0): number =>
  isTablet && width > height ? TABLET_MAXI_HEIGHT : Math.round(width * HEIGHT_TO_WIDTH)

export const setMaxiPlayerFrame = (width: number, height: number): void =>
  isVideoBehindPage({ width, height })
    ? setNativePlayerFrame(width, height, 0)
    : setNativePlayerFrame(width, calculateMaxiPlayerHeight(width, height), MOBILE_HEADER_HEIGHT)

export const getRealDimensions = getMobileScreenDimensions
