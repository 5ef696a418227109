export interface Throttled<Args extends unknown[]> {
  (...args: Args): void
  /** Drops a call that is waiting, and lets the next one through at once. */
  cancel(): void
}

/** The first call runs at once; calls within the interval become one at its end, with the latest arguments. */
export const throttle = <Args extends unknown[]>(run: (...args: Args) => void, intervalMs: number): Throttled<Args> => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let waiting: Args | undefined

  const runWaiting = () => {
    const args = waiting
    waiting = undefined
    timer = args && setTimeout(runWaiting, intervalMs)
    if (args) run(...args)
  }

  const throttled = (...args: Args) => {
    waiting = args
    if (timer === undefined) runWaiting()
  }

  const cancel = () => {
    clearTimeout(timer)
    timer = undefined
    waiting = undefined
  }

  return Object.assign(throttled, { cancel })
}
