export interface Debounced<Args extends unknown[]> {
  (...args: Args): void
  /** Drops a call that is waiting. */
  cancel(): void
  /** Runs a call that is waiting at once. */
  flush(): void
}

/** Runs once the calls have paused for the delay, with the latest arguments. */
export const debounce = <Args extends unknown[]>(run: (...args: Args) => void, delayMs: number): Debounced<Args> => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let waiting: Args | undefined

  const cancel = () => {
    clearTimeout(timer)
    waiting = undefined
  }

  const flush = () => {
    const args = waiting
    cancel()
    if (args) run(...args)
  }

  const debounced = (...args: Args) => {
    cancel()
    waiting = args
    timer = setTimeout(flush, delayMs)
  }

  return Object.assign(debounced, { cancel, flush })
}

/** Like `debounce`, but the first call of a burst runs at once, and isn't repeated if it stays the only one. */
export const debounceWithLeadingCall = <Args extends unknown[]>(run: (...args: Args) => void, delayMs: number) => {
  let isInBurst = false
  const endBurst = debounce((args?: Args) => {
    isInBurst = false
    if (args) run(...args)
  }, delayMs)

  const debounced = (...args: Args) => {
    const isFirst = !isInBurst
    isInBurst = true
    endBurst(isFirst ? undefined : args)
    if (isFirst) run(...args)
  }

  const cancel = () => {
    isInBurst = false
    endBurst.cancel()
  }

  return Object.assign(debounced, { cancel })
}
