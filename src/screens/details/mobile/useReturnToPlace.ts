import { useLayoutEffect, useRef, useState } from 'react'
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { getLeftDetails, keepLeftDetails } from '@/details/leftDetails'
import { measureNestedLists } from '@/platform/nestedLists'

/** The page is drawn anew after the player or other details. This scrolls it back to where the viewer left it. */
export const useReturnToPlace = () => {
  const [asset] = useState(() => detailsStore.initialAsset)
  const list = useRef<FlatList>(null)
  const size = useRef({ height: 0, contentHeight: 0 }).current
  const awaitedOffset = useRef(getLeftDetails(asset).offset)
  const lastOffset = useRef(0)

  useLayoutEffect(() => {
    if (list.current) measureNestedLists(list.current)
  }, [])

  // Episodes are drawn when they are near, so the way down may take several steps.
  const goOn = () => {
    const offset = Math.min(awaitedOffset.current ?? 0, size.contentHeight - size.height)
    if (size.height && offset > 0) list.current?.scrollToOffset({ offset, animated: false })
  }

  return {
    ref: list,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      size.height = nativeEvent.layout.height
      goOn()
    },
    onTouchStart: () => {
      awaitedOffset.current = undefined
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset
      const hasArrived = Math.abs(y - (awaitedOffset.current ?? 0)) <= 1
      // The way back only leads down. Up goes the viewer, with a mouse's wheel.
      if (hasArrived || y < lastOffset.current) awaitedOffset.current = undefined
      lastOffset.current = y
      // The browser reports the end of a scroll even when the page has gone, and then as its top.
      if (list.current && !awaitedOffset.current) keepLeftDetails(asset, { offset: y })
    },
    onContentSizeChange: (_width: number, contentHeight: number) => {
      size.contentHeight = contentHeight
      goOn()
    },
  }
}
