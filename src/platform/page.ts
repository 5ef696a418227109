import { Dimensions, useWindowDimensions } from 'react-native'
import type { ScreenSize } from './profile'

export const useScreenSize = (): ScreenSize => useWindowDimensions()

/** The same outside of views. */
export const getScreenSize = (): ScreenSize => Dimensions.get('window')

/** Only needed in the browser. */
export const fitPage = (): void => {}

/** Unchanged on a device, which reaches the development computer through `adb reverse`. */
export const reachFromPage = (address: string): string => address

/** Window pixels per layout unit. */
export const getPageScale = (): number => 1

/** Where a touch lies on the page, in layout units. */
export const toPagePlace = ({ pageX, pageY }: { pageX: number; pageY: number }) => ({ x: pageX, y: pageY })
