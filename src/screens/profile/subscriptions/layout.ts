import { deviceSelect, dip } from '@/platform/device'

export const CARDS_IN_ROW = deviceSelect({ tv: 2, tablet: 3, phone: 1 })
export const CARD_WIDTH = `${100 / CARDS_IN_ROW}%` as const
export const IS_ROW = CARDS_IN_ROW > 1
export const MAX_PLACEHOLDER_CARDS = deviceSelect({ tv: 2, tablet: 3, phone: 2 })
export const CARD_GAP = deviceSelect({ tv: dip(20), tablet: 15, phone: 0 })

export const SIDE_MARGIN = deviceSelect({ tv: 0, tablet: 30, phone: 15 })
export const GROUP_TOP_MARGIN = deviceSelect({ tv: dip(35), tablet: 22, phone: 19 })
/** Between the plans, and between the add-ons. */
export const ENTRY_GAP = deviceSelect({ tv: dip(10), tablet: 10, phone: 5 })
/** Below a banner and below a row of cards. */
export const OFFER_GAP = deviceSelect({ tv: dip(20), tablet: 15, phone: 15 })
