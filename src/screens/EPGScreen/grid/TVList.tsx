import { type ReactNode, useCallback } from 'react'
import { type Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { FastView } from '@/ui/port/FastView'
import { TranslatedView } from '@/ui/port/TranslatedView'
import { translateBy } from '@/ui/port/TranslatedViewProps'
import { ListSlot } from './ListSlot'

export interface TVListProps<Item> {
  style?: StyleProp<ViewStyle>
  /** For the view that moves. */
  contentStyle?: StyleProp<ViewStyle>
  containerSize: number
  data: readonly Item[]
  extractKey(item: Item): string | number
  offset: number
  /** Minus `offset`, once at rest. */
  offsetValue: Animated.Value
  renderItem(item: Item, index: number): ReactNode
  itemSize: number
  horizontal?: boolean
  overflowHidden?: boolean
}

/** Absorbs the rounding error of an offset that is a multiple of a fractional item size. */
const TOLERANCE = 1e-6

/** The items that touch the window, and the first one beyond its far end. */
export const getWindow = (offset: number, containerSize: number, itemSize: number) => ({
  first: Math.max(0, Math.ceil(offset / itemSize - TOLERANCE) - 1),
  last: Math.max(0, Math.floor((offset + containerSize) / itemSize + TOLERANCE) + 1),
})

/** A list of items of one size that renders only its window, so that its length costs nothing. */
export const TVList = <Item,>(props: TVListProps<Item>) => {
  const { data, extractKey, renderItem, itemSize, horizontal, style } = props
  const { first, last } = getWindow(props.offset, props.containerSize, itemSize)
  const renderAt = useCallback(
    (index: number) => {
      const item = data[index]
      return item === undefined ? null : renderItem(item, index)
    },
    [data, renderItem],
  )
  return (
    <FastView style={[styles.fill, props.overflowHidden && styles.clipped, style]}>
      <TranslatedView style={[[styles.fill, props.contentStyle], translateBy(props.offsetValue, horizontal)]}>
        {data.slice(first, last + 1).map((item, place) => (
          <ListSlot
            key={extractKey(item)}
            start={(first + place) * itemSize}
            size={itemSize}
            horizontal={horizontal}
            index={first + place}
            renderItem={renderAt}
          />
        ))}
      </TranslatedView>
    </FastView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1, pointerEvents: 'box-none' },
  clipped: { overflow: 'hidden' },
})
