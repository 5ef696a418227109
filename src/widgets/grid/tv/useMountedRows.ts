import { startTransition, useDeferredValue, useEffect, useRef, useState } from 'react'
import { clamp } from '@/utils/numbers'

/** Counts up from 0, one step per background render. */
const useGradualCount = (target: number): number => {
  const [count, setCount] = useState(0)
  useEffect(() => {
    if (count < target) startTransition(() => setCount(count + 1))
  }, [count, target])
  return Math.min(count, target)
}

/**
 * The rows that can be on screen, and one more at either end, which is mounted after the move has been painted. A new
 * grid mounts them one by one: all at once would delay the next key, such as a letter in the search. Passed rows stay
 * for about a screen, so that a few steps back mount nothing.
 */
export const useMountedRows = (focusedRow: number, numberOfRowsInView: number) => {
  const settledRow = useDeferredValue(focusedRow)
  const isNear = Math.abs(settledRow - focusedRow) <= 1
  const rowsBelow = useGradualCount(Math.max(numberOfRowsInView, 1) + 1)
  const first = Math.min(focusedRow - 1, isNear ? settledRow - 2 : focusedRow)
  const last = Math.max(focusedRow, focusedRow - 1 + rowsBelow, isNear ? settledRow + rowsBelow : 0)

  const kept = useRef({ first, last })
  const rowsOnScreen = Math.max(numberOfRowsInView, 1) + 1
  const rows = {
    first: clamp(kept.current.first, Math.max(first - rowsOnScreen, 0), Math.max(first, 0)),
    last: clamp(kept.current.last, last, last + rowsOnScreen),
  }
  useEffect(() => {
    kept.current = rows
  })
  return rows
}
