import { LCBatchesPresentationOrderEnum as OrderKey } from '../../foundation/constants/assets'

interface SortableChannel {
  channelNumber: number
  favoriteInstance?: { createDate?: number }
  watchedCount?: number
}

type Comparison = (a: SortableChannel, b: SortableChannel) => number

const COMPARISONS = new Map<string, Comparison>([
  [OrderKey.lcn, (a, b) => a.channelNumber - b.channelNumber],
  [
    OrderKey.fav,
    ({ favoriteInstance: a }, { favoriteInstance: b }) =>
      a && b ? (a.createDate ?? 0) - (b.createDate ?? 0) : Number(!a) - Number(!b),
  ],
  [OrderKey.top_x, (a, b) => (b.watchedCount ?? 0) - (a.watchedCount ?? 0)],
])

/** A node's order keys, or the channel number when it names none. */
export const toOrderBatches = (keys?: readonly string[]): readonly string[] => (keys?.length ? keys : [OrderKey.lcn])

/** Sorts in place. The first key that tells two channels apart decides; unknown keys are ignored. */
export const sortByOrderBatches = <Channel extends SortableChannel>(
  channels: Channel[],
  orderBatches: readonly string[] = [OrderKey.lcn],
) => {
  const comparisons = orderBatches.flatMap(key => COMPARISONS.get(key) ?? [])
  return channels.sort((a, b) => {
    for (const compare of comparisons) {
      const order = compare(a, b)
      if (order) return order
    }
    return 0
  })
}
