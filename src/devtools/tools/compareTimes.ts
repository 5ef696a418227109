const toGain = (shorter: number, longer: number): string => `${Math.round((1 - shorter / longer) * 100)}% faster`

const compare = (first: number, second: number): string => {
  if (first > second) return `second is ${toGain(second, first)}`
  if (first < second) return `first is ${toGain(first, second)}`
  return ''
}

/** Compares the render times of two batches, given in milliseconds. */
export const compareTimes = (first: number, second: number): string =>
  `| Result: ${first}ms vs ${second}ms [${compare(first, second)}]`
