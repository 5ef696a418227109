import { useCallback, useEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'
import { clamp } from '@/utils/numbers'

/** Scrolls a little further than needed, which keeps the highlighted item out of the fading edge. */
const WIDTH_FACTOR = 1.05

const sum = (widths: readonly number[]) => widths.reduce((total, width) => total + width, 0)

/** Scrolls the strip of left items so that the highlighted one is visible. */
export const useMenuStrip = (highlightIndex: number, itemCount: number) => {
  const stripRef = useRef<ScrollView>(null)
  const [widths, setWidths] = useState<readonly number[]>([])
  const [visibleWidth, setVisibleWidth] = useState(0)
  const hasScrolled = useRef(false)

  // A covered screen reports every width as 0.
  const onItemLayout = useCallback((index: number, width: number) => {
    if (width) setWidths(known => (known[index] === width ? known : Object.assign([...known], { [index]: width })))
  }, [])
  const onStripLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width) setVisibleWidth(layout.width)
  }, [])

  const itemWidths = Array.from({ length: itemCount }, (_, index) => widths[index] ?? 0)
  const maxOffset = visibleWidth ? Math.max(0, sum(itemWidths) - visibleWidth) : 0
  const offset = clamp(sum(itemWidths.slice(0, highlightIndex + 1)) * WIDTH_FACTOR - visibleWidth, 0, maxOffset)

  useEffect(() => {
    if (!maxOffset) return
    stripRef.current?.scrollTo({ x: offset, animated: hasScrolled.current })
    hasScrolled.current = true
  }, [offset, maxOffset])

  return { stripRef, onItemLayout, onStripLayout, hasMoreBefore: offset > 0, hasMoreAfter: offset < maxOffset }
}
