import type { FocusLayer } from '../FocusLayer'
import { type FocusDirection, type FocusRules, NO_ID_NATIVE_TAG } from '../port/FocusPort'
import { type FocusTarget, type FocusTargetHandlers, NOWHERE } from './FocusTarget'
import { DIALOG, LayoutCache } from './LayoutCache'
import { isWithinReach, reveal, scrollOneStep } from './scrolling'
import { findNext } from './spatialSearch'
import { isTextField } from './textField'

/** Longer than the interval between repeats of a held key. */
const REST_MS = 250

const NATIVELY_FOCUSABLE = '[tabindex="0"], input, textarea, select, button, a, [contenteditable]'

/**
 * The television's focus engine for the browser: moves the focus with the arrows, keeps it inside the front layer and
 * restores it when it is lost. DOM focus adds half to the cost of a move, so it follows only after a pause.
 */
export class BrowserFocus {
  #targets = new Map<Element, FocusTarget>()
  #tags = new Map<number, FocusTarget>()
  #lastTag = 0
  #layout = new LayoutCache(this.#targets, () => this.#checkFocus())
  #rules: Omit<FocusRules, 'onFocusRefused'> = {
    isInFront: () => true,
    onFocusLost: () => {},
    onMoveFromNowhere: () => {},
  }
  #focused: FocusTarget | undefined
  /** While key handlers run: the target that they have asked for. */
  #deferred: { target?: FocusTarget } | undefined
  #isCheckWaiting = false
  #movedAt = 0
  #restTimer: ReturnType<typeof setTimeout> | undefined

  start(): () => void {
    document.addEventListener('focusin', this.#onFocusIn)
    document.addEventListener('mousedown', this.#onMouseDown)
    document.addEventListener('click', this.#onClick)
    // A window that regains focus fires focusin on the DOM's active element, so that must be up to date.
    window.addEventListener('blur', this.settle)
    this.#layout.start()
    return () => {
      document.removeEventListener('focusin', this.#onFocusIn)
      document.removeEventListener('mousedown', this.#onMouseDown)
      document.removeEventListener('click', this.#onClick)
      window.removeEventListener('blur', this.settle)
      this.#layout.stop()
      clearTimeout(this.#restTimer)
      this.#restTimer = undefined
    }
  }

  connect(rules: FocusRules): void {
    this.#rules = rules
  }

  /** The focused target, unless a modal covers it. */
  get focused(): FocusTarget | undefined {
    return this.#focused && this.#isReachable(this.#focused) ? this.#focused : undefined
  }

  attach(element: HTMLElement, layer: FocusLayer | undefined, handlers: FocusTargetHandlers): FocusTarget {
    const target: FocusTarget = {
      element,
      tag: ++this.#lastTag,
      layer,
      dialog: element.closest(DIALOG),
      handlers,
      isEnabled: true,
      next: {},
      rect: NOWHERE,
      hasBeenLaidOut: false,
      isVisible: false,
      scroller: undefined,
    }
    this.#targets.set(element, target)
    this.#tags.set(target.tag, target)
    this.#layout.observe(target)
    // A field with `autoFocus` is focused before it is attached.
    if (element === document.activeElement) this.#change(target)
    return target
  }

  setEnabled(target: FocusTarget, isEnabled: boolean): void {
    target.isEnabled = isEnabled
    if (!isEnabled && target === this.#focused) this.#lose()
  }

  detach(target: FocusTarget): void {
    this.#targets.delete(target.element)
    this.#tags.delete(target.tag)
    this.#layout.unobserve(target)
    if (target === this.#focused) this.#lose()
  }

  find(element: Element): FocusTarget | undefined {
    return this.#targets.get(element)
  }

  canHoldFocus(target: FocusTarget): boolean {
    return target.isEnabled && (!this.#layout.isFresh || (target.isVisible && this.#layout.isInDialog(target)))
  }

  focus(target: FocusTarget): void {
    if (!this.canHoldFocus(target)) return
    if (this.#deferred) {
      this.#deferred.target = target
      return
    }
    this.#change(target)
    this.#bringDocumentFocus(target)
    const scroller = this.#layout.isFresh ? target.scroller : this.#layout.findScroller(target.element.parentElement)
    if (scroller) reveal(target.element, scroller)
  }

  leaveCoveredView(): void {
    const covered = this.#focused
    if (!covered || this.#isReachable(covered)) return
    this.#change(undefined)
    // Otherwise it would still receive typed text.
    if (isTextField(covered.element)) covered.element.blur()
  }

  /**
   * Runs an arrow's key handlers, and moves the focus if they return true. As on a device, a handler can't cancel the
   * move: the focus that it asks for arrives afterwards.
   */
  pressArrow(direction: FocusDirection, runHandlers: () => boolean): void {
    const deferred: { target?: FocusTarget } = {}
    this.#deferred = deferred
    let shouldMove: boolean
    try {
      shouldMove = runHandlers()
    } finally {
      this.#deferred = undefined
    }
    if (shouldMove) this.#move(direction)
    if (deferred.target) this.focus(deferred.target)
  }

  /** Moves the focus one step, or scrolls where there is nothing to move to. */
  #move(direction: FocusDirection): void {
    const from = this.focused
    if (!from) {
      this.#moveFromNowhere(direction)
      return
    }
    const next = this.#chosenNext(from, direction) ?? this.#search(from, direction)
    if (next) this.focus(next)
    else if (from.scroller) scrollOneStep(from.scroller, direction)
  }

  #moveFromNowhere(direction: FocusDirection): void {
    const next = this.#searchFromElement(document.activeElement, direction)
    if (next) this.focus(next)
    else this.#rules.onMoveFromNowhere()
    if (this.#focused || this.#isAwaitingLayout()) return
    // A page with nothing to focus: the arrows scroll its text.
    const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    const scroller = this.#layout.findScroller(middle)
    if (scroller) scrollOneStep(scroller, direction)
  }

  /** Whether the screen has views that will take the focus once they are laid out. */
  #isAwaitingLayout(): boolean {
    return [...this.#targets.values()].some(target => !target.hasBeenLaidOut && this.#rules.isInFront(target.layer))
  }

  #chosenNext(from: FocusTarget, direction: FocusDirection): FocusTarget | undefined {
    const tag = from.next[direction]
    if (tag === undefined || tag === NO_ID_NATIVE_TAG) return undefined
    const next = this.#tags.get(tag)
    return next?.isEnabled && this.#isReachable(next) ? next : undefined
  }

  #search(from: FocusTarget, direction: FocusDirection): FocusTarget | undefined {
    this.#layout.ensureFresh()
    const next = findNext(from.rect, direction, this.#reachable(from))
    if (!next?.scroller || next.scroller !== from.scroller) return next
    return isWithinReach(from.rect, next.rect, next.scroller) ? next : undefined
  }

  /** Searches from a focused element that is no target, such as a third-party input. */
  #searchFromElement(element: Element | null, direction: FocusDirection): FocusTarget | undefined {
    if (!element || element === document.body || this.#targets.has(element)) return undefined
    this.#layout.ensureFresh()
    return findNext(element.getBoundingClientRect(), direction, this.#reachable())
  }

  #isReachable(target: FocusTarget): boolean {
    return this.#rules.isInFront(target.layer) && this.#layout.isInDialog(target)
  }

  #reachable(except?: FocusTarget): FocusTarget[] {
    return [...this.#targets.values()].filter(
      target => target !== except && target.isEnabled && target.isVisible && this.#isReachable(target),
    )
  }

  #change(next: FocusTarget | undefined): void {
    const previous = this.#focused
    if (next === previous) return
    this.#focused = next
    previous?.handlers.onBlur()
    next?.handlers.onFocus()
  }

  #bringDocumentFocus({ element }: FocusTarget): void {
    const active = document.activeElement
    const isPlain = active === document.body || (this.#targets.has(active as Element) && !isTextField(active))
    // Text fields need the DOM focus at once, to start or stop receiving text.
    if (!isPlain || isTextField(element)) {
      element.focus({ preventScroll: true })
      return
    }
    this.#movedAt = performance.now()
    this.#restTimer ??= setTimeout(this.#followAtRest, REST_MS)
  }

  #followAtRest = (): void => {
    const remaining = this.#movedAt + REST_MS - performance.now()
    this.#restTimer = remaining > 0 ? setTimeout(this.#followAtRest, remaining) : undefined
    if (remaining <= 0) this.#focused?.element.focus({ preventScroll: true })
  }

  /** Applies the delayed DOM focus now. */
  settle = (): void => {
    if (!this.#restTimer) return
    clearTimeout(this.#restTimer)
    this.#movedAt = 0
    this.#followAtRest()
  }

  #findEnclosing(element: Element | null): FocusTarget | undefined {
    return element ? (this.#targets.get(element) ?? this.#findEnclosing(element.parentElement)) : undefined
  }

  #canBeClicked(target: FocusTarget): boolean {
    return target.isEnabled && this.#isReachable(target)
  }

  /** A click beside every button, or on one under a popup, would take the document's focus away. */
  #onMouseDown = (event: MouseEvent): void => {
    const element = event.target as Element
    const target = this.#findEnclosing(element)
    const takesFocus = target ? this.#canBeClicked(target) : element.closest(NATIVELY_FOCUSABLE)
    if (!takesFocus) event.preventDefault()
  }

  #onClick = ({ target }: MouseEvent): void => {
    const clicked = this.#findEnclosing(target as Element)
    if (clicked && this.#canBeClicked(clicked)) clicked.handlers.onPress()
  }

  /** The mouse, a dialog or a screen reader has moved the document's focus. */
  #onFocusIn = ({ target }: FocusEvent): void => {
    const next = this.#targets.get(target as Element)
    if (next !== this.#focused && (!next || this.#isReachable(next))) this.#change(next)
  }

  /** Runs after each measurement: the focused target may be hidden now, or a focusable one may have appeared. */
  #checkFocus(): void {
    if (this.#focused && !this.#focused.isVisible) this.#lose()
    else if (!this.#focused && document.activeElement === document.body) this.#rules.onFocusLost()
  }

  #lose(): void {
    this.#change(undefined)
    this.#checkSoon()
  }

  /** Waits for the next layout, since a view that replaces the lost one may request the focus itself. */
  #checkSoon(): void {
    if (this.#isCheckWaiting) return
    this.#isCheckWaiting = true
    requestAnimationFrame(() =>
      setTimeout(() => {
        this.#isCheckWaiting = false
        if (this.#focused) return
        this.#layout.ensureFresh()
        this.#rules.onFocusLost()
      }),
    )
  }
}

export const browserFocus = new BrowserFocus()
