import { registerRootComponent } from 'expo'
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

const ROWS = 9
const CELLS = 6
const ROW_HEIGHT = 63
const CELL_WIDTH = 220

const countFrom = (first: number, length: number) => Array.from({ length }, (_, index) => first + index)

const STEPS: Record<string, [rows: number, columns: number]> = {
  ArrowUp: [-1, 0],
  ArrowDown: [1, 0],
  ArrowLeft: [0, -1],
  ArrowRight: [0, 1],
}

/** The floor of the guide's measurements: only the visible cells, in the same view library. G opens it, M closes it. */
const Guide = () => {
  const [place, setPlace] = useState<{ row: number; column: number }>()
  useEffect(() => {
    // As in the application, arrows act when they go down and other keys when they come up.
    addEventListener('keydown', ({ key }) => {
      const step = STEPS[key]
      if (step) setPlace(place => place && { row: place.row + step[0], column: place.column + step[1] })
    })
    addEventListener('keyup', ({ key }) => {
      if (key === 'g') setPlace({ row: 0, column: 0 })
      if (key === 'm') setPlace(undefined)
    })
  }, [])
  if (!place) return <Text>Closed</Text>

  return countFrom(place.row, ROWS).map((row, line) => (
    <View key={row} testID="row" style={[styles.row, { top: line * ROW_HEIGHT }]}>
      <Text style={styles.title}>{row}</Text>
      {countFrom(place.column, CELLS).map((column, slot) => (
        <View key={column} style={[styles.cell, { left: 60 + slot * CELL_WIDTH }, line + slot === 0 && styles.focused]}>
          <Text numberOfLines={1} style={styles.title}>{`Programme ${column} of channel ${row}`}</Text>
        </View>
      ))}
    </View>
  ))
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, height: ROW_HEIGHT - 3, backgroundColor: '#111' },
  cell: { position: 'absolute', width: CELL_WIDTH - 3, height: '100%', padding: 10, backgroundColor: '#333' },
  focused: { backgroundColor: '#c41' },
  title: { color: '#fff', fontSize: 18 },
})

registerRootComponent(Guide)
