/*
 * Checks which of 2500 items wireList returns: 50 by default, at most 1000 per page, or all of
 * them when unpaged.
 */
import { expect, it } from 'vitest'
import { UNPAGED, wireList } from './wireObject'

const items = Array.from({ length: 2500 }, (_, id) => ({ objectType: 'RevudaMediaAsset', id }))

// Pages count from 1, so page 3 of size 20 skips (3 - 1) * 20 = 40 items.
it.each([
  { pager: undefined, first: 0, end: 50 },
  { pager: { pageSize: 20, pageIndex: 3 }, first: 40, end: 60 },
  { pager: { pageSize: 1e9 }, first: 0, end: 1000 },
  { pager: { pageSize: 1e9, pageIndex: 3 }, first: 2000, end: 2500 },
  { pager: UNPAGED, first: 0, end: 2500 },
])('gives items $first to $end for the pager $pager', ({ pager, first, end }) => {
  const { totalCount, objects } = wireList('RevudaAssetListResponse', items, pager, item => item)
  expect(totalCount).toBe(2500)
  expect(objects).toEqual(items.slice(first, end))
})
