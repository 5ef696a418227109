/*
 * Turns a list's props into its handlers, its mounted range and the style that slides its row. The
 * parent owns `focusedItemIndex`: a move by key, by Back or through the handle goes through
 * `scrollTo`, which reports the new index, and the row slides once that index returns as a prop.
 * The handlers read the props from `latest.current`, so they needn't be recreated when a prop
 * changes.
 */
import { memo, useCallback, useEffect, useMemo, useRef } from 'react'
import type { ViewStyle } from 'react-native'
import type { CSSStyle } from 'react-native-reanimated'
import { useArrowForwarding } from '@/focus/keys/useArrowForwarding'
import { useLatest } from '@/hooks/useLatest'
import type { FocusableListProps, ListItemInfo } from './FocusableListProps'
import { getSlideOffset } from './getSlideOffset'
import { isCardVisible } from './isCardVisible'
import { getSlideTransition } from './SlidingRow'
import { useKeyEvent } from './useKeyEvent'
import { useMountedRange } from './useMountedRange'

export const DURATION = 50

interface MemoizedItemProps<Item, Extra> extends ListItemInfo<Item, Extra> {
  renderItem: FocusableListProps<Item, Extra>['renderItem']
}

/**
 * The comparison is shallow, so a new `renderItem` or `extraData` re-renders the mounted items,
 * while a move re-renders just the two whose `focused` changes.
 */
const MemoizedItem = memo(({ renderItem, ...info }: MemoizedItemProps<unknown, unknown>) => renderItem(info))

export const useFocusableList = <Item, Extra>(list: FocusableListProps<Item, Extra>) => {
  const { data, horizontal = false, scrollEnabled = true, pagingEnabled = false, isFocused, focusedItemIndex } = list
  const latest = useLatest(list)

  const scrollTo = useCallback(
    (index: number) => {
      // This `scrollTo` is the parent's replacement. The index moves even if scrolling is disabled
      // or there is no replacement.
      const { scrollEnabled = true, scrollTo, setFocusedItemIndex } = latest.current
      if (scrollEnabled) scrollTo?.(index)
      setFocusedItemIndex(index)
    },
    [latest],
  )

  useKeyEvent({
    data,
    horizontal,
    isFocused,
    focusedItemIndex,
    requestFocus: list.requestFocus ?? false,
    disableDefaultBackHandler: list.disableDefaultBackHandler ?? false,
    moveTo: scrollTo,
  })

  const arrows = useArrowForwarding(horizontal ? 'horizontal' : 'vertical')
  // Follows the real focus events only. A press calls `leave` without clearing it, which is how
  // the microtask in `onPress` knows whether the focus is still here.
  const holdsFocus = useRef(false)

  const enter = useCallback(() => {
    latest.current.onFocus?.()
    arrows.start()
  }, [latest, arrows])

  const leave = useCallback(() => {
    latest.current.onBlur?.()
    arrows.stop()
  }, [latest, arrows])

  const onFocus = useCallback(() => {
    holdsFocus.current = true
    enter()
  }, [enter])

  const onBlur = useCallback(() => {
    holdsFocus.current = false
    leave()
  }, [leave])

  const onPress = useCallback(() => {
    const { data, focusedItemIndex: index, onPress } = latest.current
    // Undefined in an empty list or when the index is past the end, and then the parent hears of
    // no press.
    const item = data[index]
    leave()
    if (item !== undefined) onPress?.({ index, item })
    // Re-enters the list if the press didn't move the focus. In a microtask, so that the highlight doesn't flicker.
    queueMicrotask(() => {
      if (holdsFocus.current) enter()
    })
  }, [latest, enter, leave])

  // It is -1 for an empty list, in which case the effect leaves the index alone.
  const lastIndex = data.length - 1
  useEffect(() => {
    // The focused item has been deleted: the viewer goes on from the new last one.
    if (isFocused && lastIndex >= 0 && focusedItemIndex > lastIndex) scrollTo(lastIndex)
  }, [isFocused, lastIndex, focusedItemIndex, scrollTo])

  const { itemsFitInScreen, scrollOnLastVisibleItem = false } = list
  const place = { focusedItemIndex, itemsFitInScreen, dataSize: data.length }
  const range = useMountedRange(place, list.dropsPassedItems ?? false)

  const renderItem = (item: Item, index: number) => {
    // With a mounted range, the caller's slice has already limited the items.
    if (!range && pagingEnabled && !isCardVisible({ index, ...place })) return null
    return (
      <MemoizedItem
        key={index}
        renderItem={list.renderItem as MemoizedItemProps<unknown, unknown>['renderItem']}
        item={item}
        index={index}
        focused={isFocused && index === focusedItemIndex}
        extraData={list.extraData}
      />
    )
  }

  // Until the effect above has corrected an index past the end, the row already stands at the last
  // item. An empty list gives -1, which leads to an offset of 0.
  const index = Math.min(focusedItemIndex, lastIndex)
  const step = list.estimatedItemSize + list.spaceBetweenItem
  // Derived from the index, so a remounted list shows its parent's focused item at once.
  const offset = list.scrollTo
    ? 0
    : getSlideOffset({ index, dataSize: data.length, itemsFitInScreen, step, scrollOnLastVisibleItem })

  // A duration of 0 also falls back to the default.
  const duration = list.animationDuration || DURATION
  const scrollStyle = useMemo(
    (): CSSStyle<ViewStyle> =>
      scrollEnabled
        ? {
            ...getSlideTransition(duration),
            transform: [horizontal ? { translateX: offset } : { translateY: offset }],
          }
        : {},
    [scrollEnabled, horizontal, offset, duration],
  )

  return {
    scrollTo,
    onFocus,
    onBlur,
    onPress,
    renderItem,
    scrollStyle,
    firstIndex: range?.first ?? 0,
    endIndex: range?.end,
  }
}
