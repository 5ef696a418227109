import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { SlidingRow } from '@/ui/focusableList/SlidingRow'
import { FastView } from '@/ui/port/FastView'
import { getFocusableId } from '../getFocusableId'
import { GridItem } from './GridItem'
import type { GridProps } from './GridProps'
import { useGrid } from './useGrid'

const GRID_ID = getFocusableId(0)

/** Cards in rows under one focusable view. Only the rows near the highlight are mounted. */
export const Grid = (props: GridProps) => {
  const { entries, onFocus, onBlur, onPress } = useGrid(props)
  const { marginLeft, marginRight, marginBottom } = props.dimensions.margin
  // The margins lie inside the clipping box: the last column reaches into them, and the next row to the screen's edge.
  const containerStyle = useMemo(
    () => [styles.container, { paddingLeft: marginLeft, paddingRight: marginRight, paddingBottom: marginBottom }],
    [marginLeft, marginRight, marginBottom],
  )
  return (
    <FastView style={containerStyle}>
      <FocusableView
        focusableId={GRID_ID}
        nextFocusLeft={GRID_ID}
        nextFocusRight={GRID_ID}
        requestFocus={props.requestFocus ?? true}
        onFocus={onFocus}
        onBlur={onBlur}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
        testID="grid"
      />
      <SlidingRow style={[styles.layer, props.layoutHandlers.styleAnimated]}>
        {entries.map(entry => (
          <GridItem key={entry.index} item={entry} />
        ))}
      </SlidingRow>
    </FastView>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  layer: { flex: 1, pointerEvents: 'none' },
})
