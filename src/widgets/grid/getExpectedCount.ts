import type { RailStoreV2 } from '@integration'

/** The service's total until the last page is there. The rail may end with fewer, since it drops unusable assets. */
export const getExpectedCount = (rail: RailStoreV2): number =>
  rail.hasAllItems ? rail.innerItems.length : rail.totalItemsCount
