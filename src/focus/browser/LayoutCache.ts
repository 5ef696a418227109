import type { LayoutChangeEvent } from 'react-native'
import { type FocusTarget, NOWHERE } from './FocusTarget'

/** Longer than a frame, so that a slide is measured once, when it has come to rest. */
const REST_MS = 80

/** A layout shift names at most this many of the outermost elements that have moved. */
const MAX_SHIFT_SOURCES = 5

interface LayoutShift extends PerformanceEntry {
  sources?: { node: Node | null }[]
}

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
 * Caches the rectangles of the focusable elements. They are measured while the page is idle, so that a key press forces
 * no layout.
 */
export class LayoutCache {
  #targets: ReadonlyMap<Element, FocusTarget>
  #onMeasured: () => void
  #isStale = true
  #staleSince = 0
  #timer: ReturnType<typeof setTimeout> | undefined
  /** The ancestors of all targets, each with its nearest scroller. */
  #ancestors = new Map<Element, HTMLElement | undefined>()
  /** The topmost modal dialog. */
  #dialog: Element | null = null
  #stops: (() => void)[] = []
  #mutations: MutationObserver | undefined
  #sizes: ResizeObserver | undefined

  constructor(targets: ReadonlyMap<Element, FocusTarget>, onMeasured: () => void) {
    this.#targets = targets
    this.#onMeasured = onMeasured
  }

  get isFresh(): boolean {
    // A change in this very task has not been reported yet.
    this.#noteChanges(this.#mutations?.takeRecords() ?? [])
    return !this.#isStale
  }

  start(): void {
    const markStale = () => this.markStale()
    window.addEventListener('resize', markStale)
    document.addEventListener('scroll', markStale, { capture: true, passive: true })

    const mutations = new MutationObserver(this.#noteChanges)
    this.#mutations = mutations
    mutations.observe(document.body, {
      subtree: true,
      childList: true,
      attributes: true,
      attributeFilter: ['style', 'class'],
    })

    // Growing text can push targets away without changing their ancestors.
    const shifts = PerformanceObserver.supportedEntryTypes.includes('layout-shift')
      ? new PerformanceObserver(list => {
          if (list.getEntries().some(shift => this.#mayHaveMovedTarget(shift))) markStale()
        })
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

  /** Calls the target's `onLayout` initially and on every resize, batched per frame. */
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
    // The border box, so that a focus border doesn't count as a resize.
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

  /** Only a change to one of its ancestors can move a target. */
  #noteChanges = (records: MutationRecord[]): void => {
    if (!this.#isStale && records.some(record => this.#ancestors.has(record.target as Element))) this.markStale()
  }

  #mayHaveMovedTarget({ sources = [] }: LayoutShift): boolean {
    const holdsTarget = (node: Node | null) =>
      node instanceof Element && (this.#targets.has(node) || this.#ancestors.has(node))
    return sources.length >= MAX_SHIFT_SOURCES || sources.some(({ node }) => holdsTarget(node))
  }

  #measureAtRest = (): void => {
    const remaining = this.#staleSince + REST_MS - performance.now()
    this.#timer = remaining > 0 ? setTimeout(this.#measureAtRest, remaining) : undefined
    if (remaining <= 0) this.ensureFresh()
  }

  #measure(): void {
    this.#ancestors.clear()
    this.#dialog = [...document.querySelectorAll(DIALOG)].at(-1) ?? null
    for (const target of this.#targets.values()) {
      // A covered screen may keep its layout. Older browsers lack this method, and that feature too.
      const isSkipped = target.element.checkVisibility?.() === false
      // Copied to plain numbers: DOMRect's getters are slow.
      const { left, top, right, bottom } = isSkipped ? NOWHERE : target.element.getBoundingClientRect()
      target.rect = { left, top, right, bottom }
      target.isVisible = right > left && bottom > top
      target.scroller = this.findScroller(target.element.parentElement)
    }
    this.#isStale = false
    this.#onMeasured()
  }

  findScroller(element: Element | null): HTMLElement | undefined {
    if (!(element instanceof HTMLElement)) return undefined
    if (this.#ancestors.has(element)) return this.#ancestors.get(element)
    const outer = this.findScroller(element.parentElement)
    const scroller = isScroller(element) ? element : outer
    this.#ancestors.set(element, scroller)
    return scroller
  }
}
