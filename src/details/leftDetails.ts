import type { NormalizedInitialAsset } from './DetailsRoute'

interface LeftDetails {
  /** On touch. */
  season?: number
  /** How far down the page was, on touch. */
  offset?: number
  /** The recordings still to come had been chosen, or had the focus. */
  isAtScheduled?: boolean
  /** The television's episode that had the focus. */
  episode?: { seasonIndex: number; cardIndex: number } | undefined
}

const left = new WeakMap<NormalizedInitialAsset, LeftDetails>()

/**
 * Where viewers have left a details page for the player or for other details. It belongs to the route's asset: details
 * that are opened anew start afresh.
 */
export const getLeftDetails = (asset: NormalizedInitialAsset | undefined): Readonly<LeftDetails> =>
  (asset && left.get(asset)) ?? {}

export const keepLeftDetails = (asset: NormalizedInitialAsset | undefined, place: LeftDetails): void => {
  if (asset) left.set(asset, { ...left.get(asset), ...place })
}
