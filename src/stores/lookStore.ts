import { actionBound, observable } from 'mobx'

/** How long after a press or a touch the viewer counts as still being there. */
const PRESENCE_MS = 300_000

/**
 * Counts the moments at which the viewer looks at the application anew. A page that shows what others can change reads
 * it again when it opens and at each look; the data's own `Age` tells whether there is anything to do.
 */
class LookStore {
  @observable accessor count = 0
  /** A television that nobody has touched for an hour or two. It asks for almost nothing until the next key. */
  @observable accessor isUnattended = false

  #wasPressed = true
  #presentAt = performance.now()

  /** Of any device. Not observable. */
  get isAnybodyThere(): boolean {
    return performance.now() - this.#presentAt < PRESENCE_MS
  }

  /** For each touch, and when the viewer comes back to the application. */
  notePresence = (): void => {
    this.#presentAt = performance.now()
  }

  @actionBound look() {
    this.count++
  }

  /** For each key of the remote control. */
  @actionBound notePress() {
    this.notePresence()
    this.#wasPressed = true
    this.isUnattended = false
  }

  /** For about every hour. */
  @actionBound checkAttendance() {
    this.isUnattended = !this.#wasPressed
    this.#wasPressed = false
  }
}

export const lookStore = new LookStore()
