import { dip } from '@/platform/device'

export const TOP_MENU_HEIGHT = dip(110)
/** Moves titles and icons down, out of the edge that some televisions cut off. */
export const TOP_MENU_INSET = dip(36)
export const SCREEN_HEIGHT = dip(1080)
/** Milliseconds that hiding or showing the bar takes. */
export const ANIMATION_DURATION = 150
/** The key of the notifications item. */
export const NOTIFICATION = 'Notification'
