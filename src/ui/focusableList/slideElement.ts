/** Longer than a viewer pauses between two moves through a row. */
const REST_MS = 450
/** How long an animation holds its last value unless it is released. */
const HOLD_MS = 60_000

export interface Slide {
  property: 'translateX' | 'translateY' | 'scale' | 'scaleX'
  from: number
  to: number
  durationMs: number
}

interface StartedSlide extends Slide {
  startedAt: number
  animation: Animation
}

const slides = new Map<Element, StartedSlide>()
let restTimer: ReturnType<typeof setTimeout> | undefined

const getProgress = ({ startedAt, durationMs }: StartedSlide, now: number) =>
  Math.min((now - startedAt) / durationMs, 1)

/** Puts an element at the transform of its style at once. */
export const stopSlide = (element: Element): void => {
  slides.get(element)?.animation.cancel()
  slides.delete(element)
}

const releaseArrived = (now: number): void => {
  for (const [element, slide] of slides) if (getProgress(slide, now) >= 1) stopSlide(element)
}

const releaseAtRest = (): void => {
  releaseArrived(performance.now())
  if (slides.size > 0) restTimer = setTimeout(releaseAtRest, REST_MS)
}

/**
 * Moves an element linearly to the transform that its style already has, from wherever it stands.
 *
 * A CSS transition costs the main thread a frame when it has started and another when it ends, and React handles each
 * of its events. These animations start at a given time, and end together with the next move or at rest.
 */
export const slideElement = (
  element: Element,
  { property, from: lastTarget, to, durationMs }: Slide,
  now = performance.now(),
): void => {
  const last = slides.get(element)
  const from = last ? last.from + (last.to - last.from) * getProgress(last, now) : lastTarget
  last?.animation.cancel()
  releaseArrived(now)

  const frame = (value: number, offset: number) => ({
    transform: property.startsWith('scale') ? `${property}(${value})` : `${property}(${value}px)`,
    offset,
  })
  const animation = element.animate([frame(from, 0), frame(to, durationMs / HOLD_MS), frame(to, 1)], HOLD_MS)
  animation.startTime = now
  slides.set(element, { property, from, to, durationMs, startedAt: now, animation })

  clearTimeout(restTimer)
  restTimer = setTimeout(releaseAtRest, durationMs + REST_MS)
}
