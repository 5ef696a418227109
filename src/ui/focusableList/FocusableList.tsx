/*
 * Draws the mounted items of a list in a sliding row and lays one FocusableView over the whole of
 * it, so that the focus enters and leaves the list as a unit. The behaviour comes from
 * `useFocusableList`, and this component only places its handlers, its range and its scroll style.
 */
import { type Ref, useImperativeHandle } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { FastView } from '../port/FastView'
import type { FocusableListHandle, FocusableListProps } from './FocusableListProps'
import { SlidingRow } from './SlidingRow'
import { useFocusableList } from './useFocusableList'

/**
 * A row or column with a single invisible focusable view over all its items. The arrows change `focusedItemIndex`,
 * which the parent holds.
 */
const FocusableList = <Item, Extra>({
  ref,
  ...list
}: FocusableListProps<Item, Extra> & { ref?: Ref<FocusableListHandle> }) => {
  const { scrollTo, onFocus, onBlur, onPress, renderItem, scrollStyle, firstIndex, endIndex } = useFocusableList(list)
  // Gives the parent the same move that the arrow keys use, so a jump also changes the focused
  // index.
  useImperativeHandle(ref, () => ({ scrollTo }), [scrollTo])

  const { data, horizontal } = list
  // Padding stands in for the items before `firstIndex`. With 47 of them and a step of 100 it is
  // 4700, so the mounted items keep their places and an offset computed for the full list still
  // fits.
  const droppedLength = firstIndex * (list.estimatedItemSize + list.spaceBetweenItem)
  const padding = horizontal ? { paddingStart: droppedLength } : { paddingTop: droppedLength }

  return (
    <FastView style={list.style}>
      <SlidingRow style={[horizontal ? styles.row : styles.column, padding, scrollStyle]}>
        {data.slice(firstIndex, endIndex).map((item, index) => renderItem(item, firstIndex + index))}
      </SlidingRow>
      <FocusableView
        focusableId={list.focusableId}
        disabled={list.disabled}
        requestFocus={list.requestFocus}
        nextFocusUp={list.nextFocusUp}
        nextFocusDown={list.nextFocusDown}
        nextFocusLeft={list.nextFocusLeft}
        nextFocusRight={list.nextFocusRight}
        onFocus={onFocus}
        onBlur={onBlur}
        onPress={onPress}
        onLayout={list.onLayout}
        style={StyleSheet.absoluteFill}
        testID={list.testID}
      />
    </FastView>
  )
}

export default FocusableList

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
})
