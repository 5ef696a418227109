import { memo, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { FastView } from '@/ui/port/FastView'

interface ListSlotProps {
  start: number
  size: number
  horizontal: boolean | undefined
  index: number
  /** While it stays the same function, a move of the list renders only the slots that are new. */
  renderItem(index: number, size: number): ReactNode
}

/** Places an item of a windowed list. */
export const ListSlot = memo(({ start, size, horizontal, index, renderItem }: ListSlotProps) => (
  <FastView
    style={horizontal ? [styles.column, { left: start, width: size }] : [styles.row, { top: start, height: size }]}
  >
    {renderItem(index, size)}
  </FastView>
))

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, bottom: 0 },
  row: { position: 'absolute', left: 0, right: 0 },
})
