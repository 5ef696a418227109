/**
 * Takes the upper middle of several times, NaN for none, and times synchronous work.
 */
export const median = (times: readonly number[]) => [...times].sort((a, b) => a - b)[times.length >> 1] ?? Number.NaN

export const time = <T>(work: () => T) => {
  const start = performance.now()
  const result = work()
  return { result, ms: performance.now() - start }
}
