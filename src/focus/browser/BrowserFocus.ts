import type { FocusLayer } from '../FocusLayer'
import { type FocusDirection, type FocusRules, type LostFocus, NO_ID_NATIVE_TAG } from '../port/FocusPort'
import type { FocusTarget, FocusTargetHandlers } from './FocusTarget'
import { DIALOG, LayoutCache } from './LayoutCache'
import { isWithinReach, reveal, scrollOn } from './scrolling'
import { findNearest, findNext, type Rect } from './spatialSearch'
import { isTextField } from './textField'

/** Longer than a held key pauses between two moves. */
const REST_MS = 250

const nowhere: Rect = { left: 0, top: 0, right: 0, bottom: 0 }

/**
 * The part of a television platform that the browser lacks: it moves the focus with the arrows, keeps it
 * inside the layer in front, and never leaves it on nothing.
 *
 * The document's own focus costs half as much again as the whole move, so it only follows when the viewer rests.
 */
export class BrowserFocus {
  #targets = new Map<Element, FocusTarget>()
  #tags = new Map<number, FocusTarget>()
  #lastTag = 0
  #layout = new LayoutCache(this.#targets, () => this.#leaveHiddenTarget())
  #rules: FocusRules = { isInFront: () => true, onFocusLost: () => {}, onMoveFromNowhere: () => {} }
  #focused: FocusTarget | undefined
  #lost: FocusTarget | undefined
  #isCheckWaiting = false
  #movedAt = 0
  #restTimer: ReturnType<typeof setTimeout> | undefined

  start(): () => void {
    document.addEventListener('focusin', this.#onFocusIn)
    document.addEventListener('focusout', this.#onFocusOut)
    document.addEventListener('mousedown', keepDocumentFocus)
    document.addEventListener('click', this.#onClick)
    // When the window comes back, it reports where the document's focus was.
    window.addEventListener('blur', this.settle)
    this.#layout.start()
    return () => {
      document.removeEventListener('focusin', this.#onFocusIn)
      document.removeEventListener('focusout', this.#onFocusOut)
      document.removeEventListener('mousedown', keepDocumentFocus)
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

  /** The target that keys act on: one under a modal is none. */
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
      rect: nowhere,
      isVisible: false,
      scroller: undefined,
    }
    this.#targets.set(element, target)
    this.#tags.set(target.tag, target)
    this.#layout.observe(target)
    // A text field takes the focus before anybody knows it.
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

  focus(target: FocusTarget): void {
    const canBeSeen = !this.#layout.isFresh || (target.isVisible && this.#layout.isInDialog(target))
    if (!target.isEnabled || !canBeSeen) return
    this.#change(target)
    this.#bringDocumentFocus(target)
    const scroller = this.#layout.isFresh ? target.scroller : this.#layout.findScroller(target.element.parentElement)
    if (scroller) reveal(target.element, scroller)
  }

  leaveCoveredView(): void {
    const covered = this.#focused
    if (!covered || this.#isReachable(covered)) return
    this.#change(undefined)
    // Or it would go on writing.
    if (isTextField(covered.element)) covered.element.blur()
  }

  /** Moves the focus one step, or scrolls where there is nothing to move to. */
  move(direction: FocusDirection): void {
    const from = this.focused
    if (!from) {
      this.#moveFromNowhere(direction)
      return
    }
    const next = this.#chosenNext(from, direction) ?? this.#search(from, direction)
    if (next) this.focus(next)
    else if (from.scroller) scrollOn(from.scroller, direction)
  }

  #moveFromNowhere(direction: FocusDirection): void {
    const next = this.#searchFromElement(document.activeElement, direction)
    if (next) this.focus(next)
    else this.#rules.onMoveFromNowhere()
    if (this.#focused) return
    // A page that is only there to be read.
    const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    const scroller = this.#layout.findScroller(middle)
    if (scroller) scrollOn(scroller, direction)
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
    const isFarAway = next?.scroller && next.scroller === from.scroller && !isWithinReach(next.rect, next.scroller)
    return isFarAway ? undefined : next
  }

  /** A text field, say: the arrows lead out of it too. */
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
    // A text field must stop or start writing at once.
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

  /** The document's focus catches up now, for those who ask where it is. */
  settle = (): void => {
    if (!this.#restTimer) return
    clearTimeout(this.#restTimer)
    this.#movedAt = 0
    this.#followAtRest()
  }

  #onClick = ({ target }: MouseEvent): void => {
    for (let element = target as Element | null; element; element = element.parentElement) {
      const clicked = this.#targets.get(element)
      if (!clicked) continue
      if (clicked.isEnabled) clicked.handlers.onPress()
      return
    }
  }

  /** The mouse, a dialog or a screen reader has moved the document's focus. */
  #onFocusIn = ({ target }: FocusEvent): void => {
    if (target !== this.#focused?.element) this.#change(this.#targets.get(target as Element))
  }

  #onFocusOut = ({ relatedTarget }: FocusEvent): void => {
    if (!this.#focused && !relatedTarget && document.hasFocus()) this.#checkSoon()
  }

  #leaveHiddenTarget(): void {
    if (this.#focused && !this.#focused.isVisible) this.#lose()
  }

  #lose(): void {
    this.#lost = this.#focused
    this.#change(undefined)
    this.#checkSoon()
  }

  /** After the next layout: what replaces the lost view may ask for the focus itself. */
  #checkSoon(): void {
    if (this.#isCheckWaiting) return
    this.#isCheckWaiting = true
    requestAnimationFrame(() =>
      setTimeout(() => {
        this.#isCheckWaiting = false
        const lost = this.#lost
        this.#lost = undefined
        if (this.#focused) return
        this.#layout.ensureFresh()
        this.#rules.onFocusLost(lost && this.#describeLoss(lost))
      }),
    )
  }

  #describeLoss(lost: FocusTarget): LostFocus {
    return {
      nearest: views => {
        const wanted = new Set<unknown>(views)
        const candidates = this.#reachable().filter(({ element }) => wanted.has(element))
        return findNearest(lost.rect, candidates)?.element as never
      },
    }
  }
}

export const browserFocus = new BrowserFocus()

/** A click beside every button would take the document's focus away. */
const keepDocumentFocus = (event: MouseEvent): void => {
  const element = event.target as Element
  if (!element.closest('[tabindex="0"], input, textarea, select, button, a, [contenteditable]')) event.preventDefault()
}
