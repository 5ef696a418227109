import { SEEK_INDICATOR_WIDTH } from '@/ui/layout'

/** The popup's anchor, in points from the bar's left edge. */
export const getSeekBarPosition = (progress: number, width = 0): number => {
  const x = (progress * width) / 100
  return x > SEEK_INDICATOR_WIDTH / 2 ? x : SEEK_INDICATOR_WIDTH / 2 - x
}

/** From the anchor to the popup's left edge: centred, unless it would then stick out of the bar. */
export const getPopupOffset = (anchor: number, barWidth: number, textWidth: number, padding: number): number => {
  if (anchor + textWidth / 2 > barWidth) return barWidth - textWidth - anchor - 2 * padding
  return anchor < textWidth / 2 ? -anchor : -textWidth / 2 - padding
}
