import { type ReactNode, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { FastView } from '../../../ui/port/FastView'

interface ListSlotProps {
  start: number
  size: number
  horizontal: boolean | undefined
  children: ReactNode
}

/** Places an item of a windowed list. */
export const ListSlot = ({ start, size, horizontal, children }: ListSlotProps) => {
  const style = useMemo(
    () => (horizontal ? [styles.column, { left: start, width: size }] : [styles.row, { top: start, height: size }]),
    [start, size, horizontal],
  )
  return <FastView style={style}>{children}</FastView>
}

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, bottom: 0 },
  row: { position: 'absolute', left: 0, right: 0 },
})
