import { useCallback } from 'react'
import { useLatest } from './useLatest'

/** A function that keeps its identity and calls the latest rendered callback. Not for use during a render. */
export const useStableCallback = <Args extends unknown[], Result>(callback: (...args: Args) => Result) => {
  const latest = useLatest(callback)
  return useCallback((...args: Args): Result => latest.current(...args), [latest])
}
