import { useWindowDimensions } from 'react-native'
import type { ScreenSize } from './profile'

export const useScreenSize = (): ScreenSize => useWindowDimensions()

/** Only a browser window has another shape than the device's screen. */
export const fitPage = (): void => {}

/** A device on a cable reaches the development computer's services under their own addresses. */
export const reachFromPage = (address: string): string => address
