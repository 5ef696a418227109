import { NOTHING, type Recovery, type RecoveryEvent, recover } from './recover'

let isTrying = false

/** What the viewer wants to see and what has become of it. Whoever starts, stops or hears of a picture tells it here. */
export const recovery = {
  state: NOTHING as Recovery,
  /** Set by `keepPicture`, which acts on each change. */
  onChange: undefined as (() => void) | undefined,

  send(event: RecoveryEvent): void {
    const state = recover(this.state, event, performance.now())
    if (state === this.state) return
    this.state = state
    this.onChange?.()
  },

  /** Each playback begins here. */
  ask(isPaused = false): void {
    this.send({ type: 'asked', isPaused, isOwnTry: isTrying })
  },

  /** What `start` asks for is a try of the application's own. */
  tryBy(start: () => void): void {
    isTrying = true
    try {
      start()
    } finally {
      isTrying = false
    }
  },
}
