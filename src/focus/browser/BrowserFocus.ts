import type { FocusLayer } from '../FocusLayer'
import type { FocusDirection, FocusRules, LostFocus } from '../port/FocusPort'
import { NO_ID_NATIVE_TAG } from '../port/FocusPort'
import type { FocusTarget, FocusTargetHandlers } from './FocusTarget'
import { LayoutCache } from './LayoutCache'
import { reveal } from './reveal'
import { findNearest, findNext } from './spatialSearch'

const nowhere = { left: 0, top: 0, right: 0, bottom: 0 }
const noHandlers: FocusTargetHandlers = { onFocus() {}, onBlur() {}, onPress() {} }

/**
 * The part of a television platform that the browser lacks: it moves the focus with the arrows, keeps it
 * inside the layer in front, and never leaves it on nothing.
 */
export class BrowserFocus {
  #targets = new Map<Element, FocusTarget>()
  #tags = new Map<number, FocusTarget>()
  #lastTag = 0
  #layout = new LayoutCache(this.#targets)
  #rules: FocusRules = { isInFront: () => true, onFocusLost: () => {}, onMoveFromNowhere: () => {} }
  #focused: FocusTarget | undefined
  #lost: FocusTarget | undefined
  #isCheckWaiting = false

  start(): () => void {
    document.addEventListener('focusin', this.#onFocusIn)
    document.addEventListener('focusout', this.#onFocusOut)
    document.addEventListener('mousedown', keepFocus)
    document.addEventListener('click', this.#onClick)
    this.#layout.start()
    return () => {
      document.removeEventListener('focusin', this.#onFocusIn)
      document.removeEventListener('focusout', this.#onFocusOut)
      document.removeEventListener('mousedown', keepFocus)
      document.removeEventListener('click', this.#onClick)
      this.#layout.stop()
    }
  }

  connect(rules: FocusRules): void {
    this.#rules = rules
  }

  /** The target that keys act on: one under a modal is none. */
  get focused(): FocusTarget | undefined {
    return this.#focused && this.#isReachable(this.#focused) ? this.#focused : undefined
  }

  attach(element: HTMLElement, layer: FocusLayer | undefined): FocusTarget {
    const target: FocusTarget = {
      element,
      tag: ++this.#lastTag,
      layer,
      dialog: element.closest('[aria-modal="true"]'),
      handlers: noHandlers,
      isEnabled: true,
      next: {},
      rect: nowhere,
      isVisible: false,
      scroller: undefined,
    }
    this.#targets.set(element, target)
    this.#tags.set(target.tag, target)
    this.#layout.markStale()
    return target
  }

  update(target: FocusTarget, isEnabled: boolean, handlers: FocusTargetHandlers): void {
    target.handlers = handlers
    target.isEnabled = isEnabled
    if (!isEnabled && target === this.#focused) this.#lose()
  }

  detach(target: FocusTarget): void {
    this.#targets.delete(target.element)
    this.#tags.delete(target.tag)
    if (target === this.#focused) this.#lose()
  }

  find(element: Element): FocusTarget | undefined {
    return this.#targets.get(element)
  }

  focus(target: FocusTarget): void {
    if (!target.isEnabled) return
    target.element.focus({ preventScroll: true })
    if (target.scroller) reveal(target)
  }

  /** Moves the focus one step. */
  move(direction: FocusDirection): void {
    const from = this.focused
    if (!from) {
      this.#rules.onMoveFromNowhere()
      return
    }
    const next = this.#chosenNext(from, direction) ?? this.#search(from, direction)
    if (next && next !== from) this.focus(next)
  }

  #chosenNext(from: FocusTarget, direction: FocusDirection): FocusTarget | undefined {
    const tag = from.next[direction]
    if (tag === undefined || tag === NO_ID_NATIVE_TAG) return undefined
    const next = this.#tags.get(tag)
    return next?.isEnabled && this.#isReachable(next) ? next : undefined
  }

  #search(from: FocusTarget, direction: FocusDirection): FocusTarget | undefined {
    this.#layout.ensureFresh()
    return findNext(from.rect, direction, this.#reachable(from))
  }

  #isReachable(target: FocusTarget): boolean {
    return this.#rules.isInFront(target.layer)
  }

  /** What the viewer can get to: in the layer in front, and in a dialog only what is in it. */
  #reachable(except?: FocusTarget): FocusTarget[] {
    const inFront: FocusTarget[] = []
    let dialog: Element | null = null
    for (const target of this.#targets.values()) {
      if (!target.isEnabled || !target.isVisible || !this.#isReachable(target)) continue
      inFront.push(target)
      if (target.dialog && target.dialog !== dialog && isLater(target.dialog, dialog)) dialog = target.dialog
    }
    return inFront.filter(target => target !== except && target.dialog === dialog)
  }

  #onClick = ({ target }: MouseEvent): void => {
    for (let element = target as Element | null; element; element = element.parentElement) {
      const clicked = this.#targets.get(element)
      if (!clicked) continue
      if (clicked.isEnabled) clicked.handlers.onPress()
      return
    }
  }

  #onFocusIn = ({ target }: FocusEvent): void => {
    const next = this.#targets.get(target as Element)
    // The window has got its own focus back: for the viewer nothing has changed.
    if (next && next === this.#focused) return
    const previous = this.#focused
    this.#focused = next
    previous?.handlers.onBlur()
    next?.handlers.onFocus()
  }

  #onFocusOut = ({ relatedTarget }: FocusEvent): void => {
    if (relatedTarget || !document.hasFocus()) return
    this.#checkSoon()
  }

  #lose(): void {
    const lost = this.#focused
    this.#focused = undefined
    this.#lost = lost
    lost?.handlers.onBlur()
    this.#checkSoon()
  }

  /** After the next layout: what replaces the lost view may ask for the focus itself. */
  #checkSoon(): void {
    if (this.#isCheckWaiting) return
    this.#isCheckWaiting = true
    requestAnimationFrame(() =>
      setTimeout(() => {
        this.#isCheckWaiting = false
        this.#check()
      }),
    )
  }

  #check(): void {
    const lost = this.#lost
    this.#lost = undefined
    const active = document.activeElement ?? document.body
    const target = this.#targets.get(active)
    if (target ? this.#isReachable(target) : active !== document.body) return
    const gone = this.#focused ?? lost
    if (this.#focused) {
      this.#focused = undefined
      gone?.handlers.onBlur()
    }
    this.#layout.ensureFresh()
    this.#rules.onFocusLost(gone && this.#describeLoss(gone))
  }

  #describeLoss(gone: FocusTarget): LostFocus {
    return {
      view: gone.element as never,
      nearest: views => {
        const wanted = new Set<unknown>(views)
        const candidates = this.#reachable().filter(({ element }) => wanted.has(element))
        return findNearest(gone.rect, candidates)?.element as never
      },
    }
  }
}

export const browserFocus = new BrowserFocus()

const isLater = (dialog: Element, other: Element | null): boolean =>
  !other || Boolean(other.compareDocumentPosition(dialog) & Node.DOCUMENT_POSITION_FOLLOWING)

/** A click beside every button would take the focus away. */
const keepFocus = (event: MouseEvent): void => {
  const element = event.target as Element
  if (!element.closest('[tabindex="0"], input, textarea, select, button, a, [contenteditable]')) event.preventDefault()
}
