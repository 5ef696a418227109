declare global {
  /** The page's pending timeouts and intervals. */
  var timers: Map<number, { delayMs: number; dueAt: number; repeats: boolean; run: () => void }>
}

/** A script for the page that keeps `timers` current. */
export const TRACK_TIMERS = `{
  globalThis.timers = new Map()
  for (const [name, repeats] of [['Timeout', false], ['Interval', true]]) {
    const [set, clear] = [globalThis['set' + name], globalThis['clear' + name]]
    globalThis['set' + name] = (callback, delayMs = 0, ...args) => {
      const run = () => {
        if (repeats) timers.get(id).dueAt = Date.now() + delayMs
        else clearTimeout(id)
        callback(...args)
      }
      const id = set(run, delayMs)
      timers.set(id, { delayMs, dueAt: Date.now() + delayMs, repeats, run })
      return id
    }
    globalThis['clear' + name] = id => {
      timers.delete(id)
      clear(id)
    }
  }
}`
