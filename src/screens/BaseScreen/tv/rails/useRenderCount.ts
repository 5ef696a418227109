import { useIsFocused } from '@react-navigation/native'
import { startTransition, useCallback, useEffect, useState } from 'react'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'

/** Rails that are added ahead of need, one at a time, so that Down neither waits for a rail nor finds none. */
const MAX_SPARE_RAILS = 8
const SPARE_RAIL_INTERVAL_MS = 250

/** How many of a page's rails to render: `initialCount` at first, and one more for each Down. */
export const useRenderCount = (initialCount: number, totalCount: number): number => {
  const [downCount, setDownCount] = useState(0)
  const [spareCount, setSpareCount] = useState(0)
  const renderCount = initialCount + downCount + spareCount
  const isComplete = renderCount >= totalCount

  // With a spare rail below, the move is painted first.
  const hasSpare = spareCount > 0
  const onDown = useCallback(() => {
    const addRail = () => setDownCount(count => count + 1)
    if (hasSpare) startTransition(addRail)
    else addRail()
  }, [hasSpare])
  useFocusHandleRCU(rcuKeys.RCU_DOWN_KEY, onDown, { skip: isComplete })

  const addsSpare = useIsFocused() && !isComplete && spareCount < MAX_SPARE_RAILS
  useEffect(() => {
    if (!addsSpare) return
    const timer = setTimeout(() => startTransition(() => setSpareCount(spareCount + 1)), SPARE_RAIL_INTERVAL_MS)
    return () => clearTimeout(timer)
  }, [addsSpare, spareCount])

  return renderCount
}
