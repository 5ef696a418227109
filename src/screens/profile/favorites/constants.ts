import { dip } from '@/platform/device'

export const NUM_COLUMNS_MOBILE = 1
export const NUM_COLUMNS_TABLET = 4
export const NUM_COLUMNS_TV = 4
export const NUM_ROWS_TV = 7

export const NUM_SKELETON_ITEMS_MOBILE = 8
export const NUM_SKELETON_ITEMS_TABLET = 40
export const NUM_SKELETON_ITEMS_TV = 32

export const CARD_HEIGHT_TV = dip(80)
export const CARD_WIDTH_TV = dip(320)
export const CARD_MARGIN_RIGHT_TV = dip(17)
export const CARD_MARGIN_BOTTOM_TV = dip(20)
export const GRID_WIDTH_TV = (CARD_WIDTH_TV + CARD_MARGIN_RIGHT_TV) * NUM_COLUMNS_TV - CARD_MARGIN_RIGHT_TV
export const GRID_HEIGHT_TV = (CARD_HEIGHT_TV + CARD_MARGIN_BOTTOM_TV) * NUM_ROWS_TV

export const CARD_HEIGHT_MOBILE = 80
export const CARD_WIDTH_PHONE = 250
