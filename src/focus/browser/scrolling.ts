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
    if (left || top) scroller.scrollBy({ left, top, behavior: 'smooth' })
  })
}

/** Whether the focus can go there without leaping over something that the viewer has not seen yet. */
export const isWithinReach = (rect: Rect, scroller: HTMLElement): boolean => {
  const area = scroller.getBoundingClientRect()
  const reachX = area.width * STEP
  const reachY = area.height * STEP
  return (
    rect.left < area.right + reachX &&
    rect.right > area.left - reachX &&
    rect.top < area.bottom + reachY &&
    rect.bottom > area.top - reachY
  )
}

/** Where an arrow finds nothing to focus, it leads on through the text. */
export const scrollOn = (scroller: HTMLElement, direction: FocusDirection): void => {
  const { left, top } = steps[direction]
  scroller.scrollBy({ left: left * scroller.clientWidth, top: top * scroller.clientHeight, behavior: 'smooth' })
}
