import { type FocusDirection, FocusDirectionEnum } from '../port/FocusPort'
import type { Rect } from './spatialSearch'

/** The part of the scrolled area that stays free around the focus. */
const MARGIN = 0.08

/** How far an arrow scrolls, as a part of the area. What lies no farther outside can take the focus at once. */
const STEP = 0.5

const { up, down, left, right } = FocusDirectionEnum

const steps: Record<FocusDirection, { left: number; top: number }> = {
  [up]: { left: 0, top: -STEP },
  [down]: { left: 0, top: STEP },
  [left]: { left: -STEP, top: 0 },
  [right]: { left: STEP, top: 0 },
}

/** Scrollers whose last smooth scroll may still be running. */
const scrolled = new WeakSet<HTMLElement>()

const scrollSmoothly = (scroller: HTMLElement, left: number, top: number): void => {
  scrolled.add(scroller)
  scroller.scrollBy({ left, top, behavior: 'smooth' })
}

const overflow = (start: number, end: number, areaStart: number, areaEnd: number): number => {
  const margin = Math.min((areaEnd - areaStart) * MARGIN, Math.max(0, (areaEnd - areaStart - (end - start)) / 2))
  if (start < areaStart + margin) return start - areaStart - margin
  return Math.max(0, end - areaEnd + margin)
}

/** Scrolls an element calmly into view, as the television platform does by itself. */
export const reveal = (element: HTMLElement, scroller: HTMLElement): void => {
  // In the next frame: the highlight moves at once, and the layout is read when it is there anyway.
  requestAnimationFrame(() => {
    if (!scroller.isConnected) return
    const area = scroller.getBoundingClientRect()
    const rect = element.getBoundingClientRect()
    const left = overflow(rect.left, rect.right, area.left, area.right)
    const top = overflow(rect.top, rect.bottom, area.top, area.bottom)
    if (left || top) scrollSmoothly(scroller, left, top)
    // A scroll that is still running would carry the element out of view.
    else if (scrolled.delete(scroller)) scroller.scrollBy({ left: 0, top: 0, behavior: 'instant' })
  })
}

/**
 * Whether the focus can move to `next` without skipping content that the viewer hasn't seen. Being near the focused
 * view counts, too: after quick presses the scroll position lags behind the focus.
 */
export const isWithinReach = (focused: Rect, next: Rect, scroller: HTMLElement): boolean => {
  const area = scroller.getBoundingClientRect()
  const reachX = area.width * STEP
  const reachY = area.height * STEP
  return [area, focused].some(
    ({ left, right, top, bottom }) =>
      next.left < right + reachX &&
      next.right > left - reachX &&
      next.top < bottom + reachY &&
      next.bottom > top - reachY,
  )
}

/** Where an arrow finds nothing to focus, it leads on through the text. */
export const scrollOn = (scroller: HTMLElement, direction: FocusDirection): void => {
  const { left, top } = steps[direction]
  scrollSmoothly(scroller, left * scroller.clientWidth, top * scroller.clientHeight)
}
