/** Numbers of the pages from `first` on that a list of this length has; pages count from 1. */
export const getPageNumberArr = (total: number | undefined, size: number, first: number) => {
  const left = (total ?? 0) - (first - 1) * size
  return left > 0 ? Array.from({ length: Math.ceil(left / size) }, (_, index) => first + index) : []
}

export const sliceArrayOnChunks = <T>(list: readonly T[], size: number) =>
  getPageNumberArr(list.length, size, 1).map(page => list.slice((page - 1) * size, page * size))
