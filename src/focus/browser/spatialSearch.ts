import type { FocusDirection } from '../port/FocusPort'

export interface Rect {
  left: number
  top: number
  right: number
  bottom: number
}

/** A rectangle as seen along a direction: `near` and `far` grow that way, `start` and `end` lie across it. */
interface Span {
  near: number
  far: number
  start: number
  end: number
}

const spanOf: Record<FocusDirection, (rect: Rect) => Span> = {
  nextFocusRight: rect => ({ near: rect.left, far: rect.right, start: rect.top, end: rect.bottom }),
  nextFocusLeft: rect => ({ near: -rect.right, far: -rect.left, start: rect.top, end: rect.bottom }),
  nextFocusDown: rect => ({ near: rect.top, far: rect.bottom, start: rect.left, end: rect.right }),
  nextFocusUp: rect => ({ near: -rect.bottom, far: -rect.top, start: rect.left, end: rect.right }),
}

/** How much a gap along the direction weighs against one across it. */
const FORWARD_WEIGHT = 13

const liesAhead = (from: Span, to: Span): boolean => to.far > from.far && (to.near > from.near || to.near >= from.far)

const overlapsAcross = (from: Span, to: Span): boolean => to.end > from.start && to.start < from.end

const distance = (from: Span, to: Span): number => {
  const forward = Math.max(0, to.near - from.far)
  const across = (to.start + to.end - from.start - from.end) / 2
  return FORWARD_WEIGHT * forward * forward + across * across
}

/**
 * The candidate that an arrow leads to, by the rules of the television platform: straight ahead comes before
 * aside, except that a vertical arrow doesn't leap over a nearer row to find something straight ahead.
 */
export const findNext = <Candidate extends { rect: Rect }>(
  from: Rect,
  direction: FocusDirection,
  candidates: Iterable<Candidate>,
): Candidate | undefined => {
  const toSpan = spanOf[direction]
  const source = toSpan(from)
  const isVertical = direction === 'nextFocusUp' || direction === 'nextFocusDown'

  /** Whether one candidate comes before another, however near their middles are. */
  const wins = (span: Span, other: Span): boolean => {
    if (!overlapsAcross(source, span)) return false
    // Both lie straight ahead: no leap over a wide list to a button behind it.
    if (overlapsAcross(source, other)) return span.far <= other.near
    return !isVertical || other.near < source.far || span.near - source.far < Math.max(1, other.far - source.far)
  }

  let best: Candidate | undefined
  let bestSpan: Span | undefined
  for (const candidate of candidates) {
    const span = toSpan(candidate.rect)
    if (!liesAhead(source, span)) continue
    const isBetter =
      !bestSpan ||
      wins(span, bestSpan) ||
      (!wins(bestSpan, span) && distance(source, span) < distance(source, bestSpan))
    if (!isBetter) continue
    best = candidate
    bestSpan = span
  }
  return best
}
