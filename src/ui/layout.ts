import { deviceSelect, dip, isTablet, safeAreaBottom, safeAreaTop } from '@/platform/device'

export const MOBILE_HEADER_HEIGHT = safeAreaTop + (isTablet ? 70 : 50)
export const SAFE_AREA_ADJUSTED = Math.round(safeAreaBottom / 2)
export const BOTTOM_TAB_MENU_HEIGHT = (isTablet ? 84 : 60) + SAFE_AREA_ADJUSTED

export const HORIZONTAL_PADDING_FOR_TV = dip(48)
/** Some televisions cut off the edges of the picture, so no text stands there. */
export const TV_SAFE_AREA = { horizontal: dip(96), vertical: dip(54) }
/** The width of the knob on a progress bar. */
export const SEEK_INDICATOR_WIDTH = deviceSelect({ tv: dip(60), tablet: 20, phone: 20 })

/** Appended to a picture's address, it asks the image service not to stretch the picture. */
export const IMAGE_URL_PREFIX_NO_STRETCH = '/height/0/width/0'
