const FRAME_MS = 16

let pendingEvents = 0

export const hasPendingEvents = (): boolean => pendingEvents > 0

const countWhileWaiting = (send: () => void) => {
  pendingEvents++
  return () => {
    pendingEvents--
    send()
  }
}

/** Native events reach JavaScript in order, and never inside the call that caused them. */
export const sendLater = (send: () => void): void => void setImmediate(countWhileWaiting(send))

/** Native views change once per frame, after JavaScript has finished its work. */
export const runInNextFrame = (run: () => void): void => void setTimeout(countWhileWaiting(run), FRAME_MS)

/** Jest's preset runs it at once. */
export const requestAnimationFrame = (run: (time: number) => void) => setTimeout(() => run(performance.now()), FRAME_MS)
