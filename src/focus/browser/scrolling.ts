import { clamp } from '@/utils/numbers'
import { type FocusDirection, FocusDirectionEnum } from '../port/FocusPort'
import type { Rect } from './spatialSearch'

/** The fraction of the scroller that is kept free around the focused element. */
const MARGIN = 0.08

/** How far an arrow scrolls, as a fraction of the scroller. Targets within this distance can be focused directly. */
const STEP = 0.5

const { up, down, left, right } = FocusDirectionEnum

const steps: Record<FocusDirection, { left: number; top: number }> = {
  [up]: { left: 0, top: -STEP },
  [down]: { left: 0, top: STEP },
  [left]: { left: -STEP, top: 0 },
  [right]: { left: STEP, top: 0 },
}

/** Where each scroller's running smooth scroll ends. */
const destinations = new WeakMap<HTMLElement, { left: number; top: number }>()

const onScrollEnd = ({ currentTarget }: Event) => destinations.delete(currentTarget as HTMLElement)

const scrollSmoothly = (scroller: HTMLElement, left: number, top: number): void => {
  // A scroll view is open on one axis. On the other, content that juts out must stay where it is.
  const { overflowX, overflowY } = getComputedStyle(scroller)
  const destination = {
    left: overflowX === 'hidden' ? scroller.scrollLeft : clamp(left, 0, scroller.scrollWidth - scroller.clientWidth),
    top: overflowY === 'hidden' ? scroller.scrollTop : clamp(top, 0, scroller.scrollHeight - scroller.clientHeight),
  }
  destinations.set(scroller, destination)
  scroller.addEventListener('scrollend', onScrollEnd, { once: true })
  // Not `scrollTo`: a scroll view replaces that on its element with its own, which takes x and y.
  scroller.scroll({ ...destination, behavior: 'smooth' })
}

const overflow = (start: number, end: number, areaStart: number, areaEnd: number): number => {
  const margin = Math.min((areaEnd - areaStart) * MARGIN, Math.max(0, (areaEnd - areaStart - (end - start)) / 2))
  if (start < areaStart + margin) return start - areaStart - margin
  return Math.max(0, end - areaEnd + margin)
}

/** Scrolls an element smoothly into view, as televisions do. */
export const reveal = (element: HTMLElement, scroller: HTMLElement): void => {
  // Deferred to the next frame, so that the highlight isn't delayed by a forced layout.
  requestAnimationFrame(() => {
    if (!scroller.isConnected) return
    const area = scroller.getBoundingClientRect()
    const rect = element.getBoundingClientRect()
    const left = overflow(rect.left, rect.right, area.left, area.right)
    const top = overflow(rect.top, rect.bottom, area.top, area.bottom)
    if (left || top) scrollSmoothly(scroller, scroller.scrollLeft + left, scroller.scrollTop + top)
    // A scroll that is still running would carry the element out of view.
    else if (destinations.delete(scroller)) scroller.scrollBy({ left: 0, top: 0, behavior: 'instant' })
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

/** Scrolls one step, for an arrow that finds nothing to focus. The step adds to a scroll that is still running. */
export const scrollOneStep = (scroller: HTMLElement, direction: FocusDirection): void => {
  const { left, top } = steps[direction]
  const from = destinations.get(scroller) ?? { left: scroller.scrollLeft, top: scroller.scrollTop }
  scrollSmoothly(scroller, from.left + left * scroller.clientWidth, from.top + top * scroller.clientHeight)
}
