import type { LayoutChangeEvent } from 'react-native'
import type { FocusTarget } from './FocusTarget'

/** Longer than a frame, so that a slide is measured once, when it has come to rest. */
const REST_MS = 80

export const DIALOG = '[aria-modal="true"]'

const isScroller = (element: HTMLElement): boolean => {
  const { overflowX, overflowY } = getComputedStyle(element)
  return /auto|scroll/.test(overflowX + overflowY)
}

const toLayoutEvent = ({ offsetLeft, offsetTop, offsetWidth, offsetHeight }: HTMLElement): LayoutChangeEvent => {
  const layout = { x: offsetLeft, y: offsetTop, width: offsetWidth, height: offsetHeight }
  return { nativeEvent: { layout } } as LayoutChangeEvent
}

/**
 * Where the focusable elements lie, measured while the page rests: a key press finds the places ready
 * and has no layout to wait for.
 */
export class LayoutCache {
  #targets: ReadonlyMap<Element, FocusTarget>
  #onMeasured: () => void
  #isStale = true
  #staleSince = 0
  #timer: ReturnType<typeof setTimeout> | undefined
  /** Everything around a target, with the scrolling element that it lies in. */
  #surroundings = new Map<Element, HTMLElement | undefined>()
  /** The one in front that a portal has put over the page. */
  #dialog: Element | null = null
  #stops: (() => void)[] = []
  #sizes: ResizeObserver | undefined

  constructor(targets: ReadonlyMap<Element, FocusTarget>, onMeasured: () => void) {
    this.#targets = targets
    this.#onMeasured = onMeasured
  }

  get isFresh(): boolean {
    return !this.#isStale
  }

  start(): void {
    const markStale = () => this.markStale()
    window.addEventListener('resize', markStale)
    document.addEventListener('scroll', markStale, { capture: true, passive: true })

    // What changes inside a target or beside it moves no target; what changes around one may.
    const mutations = new MutationObserver(records => {
      if (!this.#isStale && records.some(record => this.#surroundings.has(record.target as Element))) markStale()
    })
    mutations.observe(document.body, {
      subtree: true,
      childList: true,
      attributes: true,
      attributeFilter: ['style', 'class'],
    })

    // Text that grows beside the targets changes nothing around them, but pushes them away.
    const shifts = PerformanceObserver.supportedEntryTypes.includes('layout-shift')
      ? new PerformanceObserver(markStale)
      : undefined
    shifts?.observe({ type: 'layout-shift' })

    this.#stops = [
      () => window.removeEventListener('resize', markStale),
      () => document.removeEventListener('scroll', markStale, { capture: true }),
      () => mutations.disconnect(),
      () => shifts?.disconnect(),
      () => clearTimeout(this.#timer),
    ]
  }

  stop(): void {
    for (const stop of this.#stops) stop()
    this.#timer = undefined
  }

  /** From now on the target is told its layout, at first and when its size changes: all targets of a frame at once. */
  observe({ element }: FocusTarget): void {
    this.#sizes ??= new ResizeObserver(entries => {
      this.markStale()
      for (const { target } of entries) {
        const found = this.#targets.get(target)
        if (!found) continue
        found.hasBeenLaidOut = true
        found.handlers.onLayout?.(toLayoutEvent(found.element))
      }
    })
    // A border that the focus brings doesn't count.
    this.#sizes.observe(element, { box: 'border-box' })
  }

  unobserve({ element }: FocusTarget): void {
    this.#sizes?.unobserve(element)
  }

  markStale(): void {
    this.#isStale = true
    this.#staleSince = performance.now()
    this.#timer ??= setTimeout(this.#measureAtRest, REST_MS)
  }

  ensureFresh(): void {
    if (this.#isStale) this.#measure()
  }

  /** While a dialog is open, nothing outside it can be reached. */
  isInDialog(target: FocusTarget): boolean {
    return this.#isStale || target.dialog === this.#dialog
  }

  #measureAtRest = (): void => {
    const remaining = this.#staleSince + REST_MS - performance.now()
    this.#timer = remaining > 0 ? setTimeout(this.#measureAtRest, remaining) : undefined
    if (remaining <= 0) this.ensureFresh()
  }

  #measure(): void {
    this.#surroundings.clear()
    this.#dialog = [...document.querySelectorAll(DIALOG)].at(-1) ?? null
    for (const target of this.#targets.values()) {
      // Plain numbers: the browser's own rectangles are slow to read again and again.
      const { left, top, right, bottom } = target.element.getBoundingClientRect()
      target.rect = { left, top, right, bottom }
      target.isVisible = right > left && bottom > top
      target.scroller = this.findScroller(target.element.parentElement)
    }
    this.#isStale = false
    this.#onMeasured()
  }

  findScroller(element: Element | null): HTMLElement | undefined {
    if (!(element instanceof HTMLElement)) return undefined
    if (this.#surroundings.has(element)) return this.#surroundings.get(element)
    const outer = this.findScroller(element.parentElement)
    const scroller = isScroller(element) ? element : outer
    this.#surroundings.set(element, scroller)
    return scroller
  }
}
