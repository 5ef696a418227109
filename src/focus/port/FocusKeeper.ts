import type { FocusHostView, FocusRules } from './FocusPort'

/** A third of a second. The platform grants a request within a few frames, or never. */
const PATIENCE_FRAMES = 20

/**
 * Holds a television's own focus engine to the program's choice. Android refuses a request while a popup covers the
 * view, and gives the focus of a view that goes to the first one of the window, mostly the top menu. So a request is
 * repeated until its focus event has come, and what the platform focuses by itself meanwhile isn't reported.
 */
export class FocusKeeper {
  #rules: FocusRules | undefined
  /** The mounted views that aren't disabled. */
  #views = new Set<FocusHostView>()
  /** The views whose focus was reported. Android keeps one in each window, and a dialog has a window of its own. */
  #focused = new Set<FocusHostView>()
  #wanted: FocusHostView | undefined
  /** The platform's own choice, not reported yet. */
  #unreported: { view: FocusHostView; report: () => void } | undefined
  /** Above 0 the focus is on its way to the wanted view, or to the one that the rules name. */
  #framesLeft = 0
  #frame: number | undefined

  connect(rules: FocusRules): void {
    this.#rules = rules
  }

  add(view: FocusHostView): void {
    this.#views.add(view)
  }

  canHoldFocus(view: FocusHostView): boolean {
    return this.#views.has(view)
  }

  request(view: FocusHostView): void {
    view.requestTVFocus()
    if (view === this.#unreported?.view) this.release()
    else if (this.#focused.has(view)) this.#stop()
    else {
      this.#wanted = view
      this.#wait()
    }
  }

  /** For a view that goes or is disabled. What takes its place may ask for the focus first. */
  remove(view: FocusHostView): void {
    this.#views.delete(view)
    if (view === this.#unreported?.view) this.#unreported = undefined
    const hadFocus = this.#focused.delete(view)
    if (!hadFocus && view !== this.#wanted) return
    if (view === this.#wanted) this.#wanted = undefined
    this.#wait()
  }

  onFocus(view: FocusHostView, report: () => void): void {
    if (this.#framesLeft > 0 && view !== this.#wanted) {
      this.#unreported = { view, report }
      return
    }
    this.#stop()
    this.#focused.add(view)
    report()
  }

  onBlur(view: FocusHostView): void {
    this.#focused.delete(view)
    if (view === this.#unreported?.view) this.#unreported = undefined
  }

  /** Leaves the focus where the platform has it. For the viewer's keys, which move it from there. */
  release(): void {
    const choice = this.#unreported
    this.#stop()
    if (!choice) return
    this.#focused.add(choice.view)
    choice.report()
  }

  #wait(): void {
    this.#framesLeft = PATIENCE_FRAMES
    this.#frame ??= requestAnimationFrame(this.#askAgain)
  }

  #stop(): void {
    this.#wanted = undefined
    this.#unreported = undefined
    this.#framesLeft = 0
  }

  #askAgain = (): void => {
    this.#frame = undefined
    if (this.#framesLeft === 0) return
    this.#framesLeft -= 1
    if (this.#framesLeft === 0) {
      if (this.#wanted) this.#rules?.onFocusRefused()
      this.release()
      return
    }
    this.#frame = requestAnimationFrame(this.#askAgain)
    if (this.#wanted) this.#wanted.requestTVFocus()
    else this.#rules?.onFocusLost()
  }
}

export const focusKeeper = new FocusKeeper()
