import { type RefObject, useLayoutEffect, useRef } from 'react'

/** The value of the last render, for callbacks that the platform keeps longer than that. */
export const useLatest = <Value>(value: Value): RefObject<Value> => {
  const latest = useRef(value)
  useLayoutEffect(() => {
    latest.current = value
  })
  return latest
}
