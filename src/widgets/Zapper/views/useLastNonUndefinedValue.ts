import { useLayoutEffect, useRef } from 'react'

/** The value and true, or while it is undefined the last defined value and false. */
export const useLastNonUndefinedValue = <Value>(value: Value | undefined): [Value | undefined, boolean] => {
  const last = useRef(value)
  useLayoutEffect(() => {
    if (value !== undefined) last.current = value
  }, [value])
  return value === undefined ? [last.current, false] : [value, true]
}
