import { appendFileSync } from 'node:fs'

/** What was measured, with its aim. A figure without one only shows where the time goes. */
export type Row = {
  name: string
  value: number
  /** Such as `ms` or `of 100`. */
  unit: string
} & (
  | { floor: number; timesFloor: number }
  | { floor?: number; atMost: number }
  | { floor?: number; atLeast: number }
  | { floor?: number; hasAim: false }
)

export const hasAim = (row: Row): boolean => !('hasAim' in row)

export const isMet = (row: Row): boolean => {
  if ('hasAim' in row) return false
  if ('timesFloor' in row) return row.value <= row.floor * row.timesFloor
  return 'atMost' in row ? row.value <= row.atMost : row.value >= row.atLeast
}

const round = (value: number) => String(Number(value.toFixed(Math.abs(value) < 100 ? 1 : 0)))

const describeAim = (row: Row) => {
  if ('hasAim' in row) return ''
  if ('timesFloor' in row) return `≤ ${row.timesFloor} ×`
  return 'atMost' in row ? `≤ ${row.atMost}` : `≥ ${row.atLeast}`
}

export const COLUMNS = ['', 'measured', 'floor', 'ratio', 'aim', '']

export const toCells = (row: Row): string[] => [
  row.name,
  `${round(row.value)} ${row.unit}`,
  row.floor === undefined ? '' : round(row.floor),
  'atMost' in row || 'atLeast' in row || !row.floor ? '' : `${(row.value / row.floor).toFixed(2)} ×`,
  describeAim(row),
  hasAim(row) ? (isMet(row) ? 'met' : 'MISSED') : '',
]

/** Prints a result, and adds it to the table that `npm run bench` ends with. */
export const report = (row: Row): void => {
  const [name, measured, floor, ratio, aim, verdict] = toCells(row)
  console.log(
    `${name}: ${[measured, floor && `floor ${floor}`, ratio, aim && `aim ${aim}`, verdict].filter(Boolean).join(', ')}`,
  )
  if (process.env.BENCH_ROWS) appendFileSync(process.env.BENCH_ROWS, `${JSON.stringify(row)}\n`)
}
