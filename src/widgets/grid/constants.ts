import { deviceSelect, dip, isTablet } from '@/platform/device'
import { CARD_SPACING, tvOrMobile } from '../Card/constants'

export const GRID_HORIZONTAL_PADDING = deviceSelect({ tv: dip(100), tablet: 25, phone: 15 })
export const SPACE_BETWEEN_GRID_ITEMS = CARD_SPACING
export const SPACE_BETWEEN_GRID_ROWS = tvOrMobile(40, 34)
export const GRID_TITLE_TOP_PADDING = deviceSelect({ tv: dip(55), tablet: 20, phone: 12 })

// Phones and tablets only.
export const GRID_TITLE_BOTTOM_PADDING = isTablet ? 30 : 20

// Television only.
/** The height of the texts under a card's image. */
export const DEFAULT_GRID_ITEM_INFO_HEIGHT = dip(90)
/** A focused recording has a third line, with its channel and air time. */
export const RECORDING_INFO_HEIGHT = dip(112)
/** Above the skeletons. */
export const GRID_TOP_PADDING = dip(68)
export const GRID_BOTTOM_PADDING = dip(20)
export const DEFAULT_FOCUSABLE_ID = 'DEFAULT_FOCUS'
/** Milliseconds between the repeats of a held key, and so the duration of a scroll by one row. */
export const KEY_EVENT_THROTTLE = 125
