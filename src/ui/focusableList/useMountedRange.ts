import { startTransition, useEffect, useState } from 'react'
import { clamp } from '@/utils/numbers'
import { getRenderedCount } from './isCardVisible'

/** Items that are mounted beyond either end of the screen. */
const SPARE_ITEMS = 2
/** Longer than the interval of a held key. */
const REST_MS = 300

interface ListPlace {
  focusedItemIndex: number
  itemsFitInScreen: number
  dataSize: number
}

interface Range {
  first: number
  /** Exclusive. */
  end: number
}

/** With the item before the first position, which shows in the list's inset. */
const getVisibleRange = ({ focusedItemIndex, itemsFitInScreen, dataSize }: ListPlace): Range => ({
  first: Math.max(0, Math.min(focusedItemIndex, dataSize - itemsFitInScreen + 1) - 1),
  end: Math.min(dataSize, focusedItemIndex + itemsFitInScreen),
})

/** Passed items stay for about a screen, so that a few steps back mount nothing. */
const getRestingRange = (place: ListPlace, lastFirst: number): Range => {
  const latest = Math.max(0, getVisibleRange(place).first - SPARE_ITEMS)
  const earliest = Math.min(latest, place.focusedItemIndex - place.itemsFitInScreen - SPARE_ITEMS)
  return { first: clamp(lastFirst, earliest, latest), end: getRenderedCount(place) }
}

/**
 * The items of a long list to mount. A move itself mounts only what would be missing on screen. The spare items
 * follow after it has been painted: two at a time while the key is held, which costs less than one by one.
 */
export const useMountedRange = (place: ListPlace, isEnabled: boolean): Range | undefined => {
  const { focusedItemIndex } = place
  const [settled, setSettled] = useState(() => ({
    index: focusedItemIndex,
    first: getRestingRange(place, focusedItemIndex).first,
  }))
  const restingFirst = getRestingRange(place, settled.first).first
  const distance = Math.abs(focusedItemIndex - settled.index)

  useEffect(() => {
    if (!isEnabled || distance === 0) return
    const settle = () => startTransition(() => setSettled({ index: focusedItemIndex, first: restingFirst }))
    if (distance >= SPARE_ITEMS) return settle()
    const timer = setTimeout(settle, REST_MS)
    return () => clearTimeout(timer)
  }, [isEnabled, distance, focusedItemIndex, restingFirst])

  if (!isEnabled) return undefined
  const hasJumped = distance > place.itemsFitInScreen
  if (hasJumped) return getRestingRange(place, settled.first)
  const visible = getVisibleRange(place)
  const end = getRenderedCount({ ...place, focusedItemIndex: settled.index })
  return { first: Math.min(settled.first, visible.first), end: Math.max(end, visible.end) }
}
