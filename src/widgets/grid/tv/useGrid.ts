import { isEntity } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useMemo } from 'react'
import { useArrowForwarding } from '@/focus/keys/useArrowForwarding'
import { useStableCallback } from '@/hooks/useStableCallback'
import type { VisibilityHandler } from '../../rails/useRailItemVisibilityChange'
import { getGridItemStyle, getRow } from '../geometry'
import { openGridItem } from '../openGridItem'
import type { GridItemEntry } from './GridItem'
import type { GridProps } from './GridProps'
import { useGridMoves } from './useGridMoves'
import { useGridRcu } from './useGridRcu'
import { useMountedRows } from './useMountedRows'

/** Reports each item that leaves the list, and all when the grid closes, under the index after its own. */
const useRemovalReports = (count: number, onItemVisibilityChange: VisibilityHandler) => {
  const setCount = useMemo(() => {
    const onUnmount = (index: number) => onItemVisibilityChange(index + 1, false)
    let shown = 0
    return (next: number) => {
      for (let index = next; index < shown; index++) onUnmount(index)
      shown = next
    }
  }, [onItemVisibilityChange])
  useEffect(() => setCount(count), [setCount, count])
  useEffect(() => () => setCount(0), [setCount])
}

const useEntries = ({ items, dimensions, focusManager, store, theme }: GridProps): GridItemEntry[] => {
  const { focusedItemIndex, isFocused } = focusManager
  const { numberOfColumns, numberOfRowsInView } = dimensions
  const style = useMemo(() => getGridItemStyle(dimensions), [dimensions])
  const rows = useMountedRows(getRow(focusedItemIndex, numberOfColumns), numberOfRowsInView)

  const start = rows.first * numberOfColumns
  // A highlight that is ahead of the loaded items gets a loading card.
  const count = isFocused && items.length > 0 ? Math.max(items.length, focusedItemIndex + 1) : items.length
  const end = Math.min((rows.last + 1) * numberOfColumns, count)
  return Array.from({ length: end - start }, (_, offset) => {
    const index = start + offset
    const isHighlighted = isFocused && index === focusedItemIndex
    return { data: items[index], index, style, dimensions, isFocused: isHighlighted, theme, store }
  })
}

export const useGrid = (props: GridProps) => {
  const { items, storeSubtype, focusManager, onItemVisibilityChange } = props
  const { focusedItemIndex } = focusManager
  const hasKeys = useIsFocused() && focusManager.isFocused
  const focusedItem = items[focusedItemIndex]

  const index = useGridMoves(props, hasKeys)
  useGridRcu({ item: focusedItem, railSubtype: storeSubtype, skip: !hasKeys })
  useRemovalReports(items.length, onItemVisibilityChange)

  // The store fetches an evicted page again when one of its items is reported.
  const isEvicted = focusedItem !== undefined && !isEntity(focusedItem)
  useEffect(() => {
    if (isEvicted) onItemVisibilityChange(focusedItemIndex, true)
  }, [isEvicted, focusedItemIndex, onItemVisibilityChange])

  const horizontalArrows = useArrowForwarding('horizontal')
  const verticalArrows = useArrowForwarding('vertical')
  const onFocus = useStableCallback(() => {
    horizontalArrows.start()
    verticalArrows.start()
    focusManager.onFocus()
  })
  const onBlur = useStableCallback(() => {
    horizontalArrows.stop()
    verticalArrows.stop()
    focusManager.onBlur()
  })
  // The focus manager outlives a grid that is replaced by its skeleton.
  const leave = useStableCallback(focusManager.onBlur)
  useEffect(() => leave, [leave])

  // The navigation ends the arrow forwarding, so the keys still work after a press that opens nothing.
  const onPress = useStableCallback(() => openGridItem(items[index.current], storeSubtype))

  return { entries: useEntries(props), onFocus, onBlur, onPress }
}
