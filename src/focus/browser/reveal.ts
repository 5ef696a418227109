import type { FocusTarget } from './FocusTarget'

/** The part of the scrolled area that stays free around the focus. */
const MARGIN = 0.08

const overflow = (start: number, end: number, areaStart: number, areaEnd: number): number => {
  const margin = Math.min((areaEnd - areaStart) * MARGIN, Math.max(0, (areaEnd - areaStart - (end - start)) / 2))
  if (start < areaStart + margin) return start - areaStart - margin
  return Math.max(0, end - areaEnd + margin)
}

/** Scrolls a target calmly into view, as the television platform does by itself. */
export const reveal = ({ element, scroller }: FocusTarget): void => {
  // In the next frame: the highlight moves at once, and the layout is read when it is there anyway.
  requestAnimationFrame(() => {
    if (!scroller?.isConnected) return
    const area = scroller.getBoundingClientRect()
    const rect = element.getBoundingClientRect()
    const left = overflow(rect.left, rect.right, area.left, area.right)
    const top = overflow(rect.top, rect.bottom, area.top, area.bottom)
    if (left || top) scroller.scrollBy({ left, top, behavior: 'smooth' })
  })
}
