/*
 * Sizes, spacings and counts that the rails share, picked per device where they differ.
 */
import { deviceSelect, dip, isTablet } from '@/platform/device'
import { CARD_SPACING, tvOrMobile } from '../../Card/constants'

export const PADDING_LEFT = deviceSelect({ tv: dip(100), tablet: 25, phone: 8 })
export const SPACING_BETWEEN_RAILS = tvOrMobile(80, 16)
export const RAIL_CARD_SPACING = CARD_SPACING
export const RAIL_CARD_HERO_SPACING_MOBILE = isTablet ? 15 : 10
export const VERTICAL_RAIL_INITIAL_RENDER_COUNT = 5
/**
 * `computeExtraHeight` scales only `dynamic` by the theme's font size; `fixed` is added without
 * that factor.
 */
export const RAIL_EXTRA_HEIGHT_GENERIC_PARAMETERS_TV = { fixed: 35, dynamic: 106 }
export const MAX_LOADING_PLACEHOLDERS = 6
/** Milliseconds; the episodes rail fades its description in a part of it. */
export const SHOW_METADATA_ANIMATION_DURATION = 400
