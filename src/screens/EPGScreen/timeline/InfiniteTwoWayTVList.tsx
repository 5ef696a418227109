import type { ReactNode } from 'react'
import type { Animated, StyleProp, ViewStyle } from 'react-native'
import { TranslatedView } from '@/ui/port/TranslatedView'
import { translateBy } from '@/ui/port/TranslatedViewProps'
import { ListSlot } from '../grid/ListSlot'

interface InfiniteTwoWayTVListProps {
  style?: StyleProp<ViewStyle>
  containerSize: number
  offset: number
  /** Equals `offset` once at rest: the opposite sign from that of `TVList`. */
  offsetValue: Animated.Value
  /** From the centre of the container to item 0. */
  anchorOffset: number
  renderItem(index: number, size: number): ReactNode
  itemSize: number
  horizontal?: boolean
}

/** A list without ends: it renders the items on screen and one more on each side, however far from item 0. */
export const InfiniteTwoWayTVList = (props: InfiniteTwoWayTVListProps) => {
  const { containerSize, offset, itemSize, horizontal } = props
  const base = props.anchorOffset + containerSize / 2
  const first = Math.ceil(-(base + offset) / itemSize) - 2
  const last = Math.floor((containerSize - base - offset) / itemSize) + 1
  const indexes = Array.from({ length: last - first + 1 }, (_, place) => first + place)
  return (
    <TranslatedView style={[props.style, translateBy(props.offsetValue, horizontal)]}>
      {indexes.map(index => (
        <ListSlot
          key={index}
          start={base + index * itemSize}
          size={itemSize}
          horizontal={horizontal}
          index={index}
          renderItem={props.renderItem}
        />
      ))}
    </TranslatedView>
  )
}
