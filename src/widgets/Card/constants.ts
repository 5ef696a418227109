import { deviceSelect, dip, isTV } from '@/platform/device'

/** A length that is on the design grid on television and in points elsewhere. */
export const tvOrMobile = (tv: number, mobile: number): number => (isTV ? dip(tv) : mobile)

export const CARD_DEFAULT_WIDTH = deviceSelect({ tv: dip(220), tablet: 230, phone: 110 })
export const CARD_DEFAULT_HEIGHT = tvOrMobile(330, 170)
export const CARD_BORDER_RADIUS = tvOrMobile(12, 6)
export const CARD_EPISODE_RADIUS = deviceSelect({ tv: 12, tablet: 12, phone: 8 })
export const CARD_SPACING = tvOrMobile(18, 10)
/** For cards without an image height. */
export const CARD_FOCUSED_SCALE = 1.08

export const IMAGE_FRAME_WIDTH = dip(6)
export const HIGH_BLUR_INTENSITY = 40
export const DEFAULT_PROGRESS_BAR_HEIGHT = tvOrMobile(7, 2)
