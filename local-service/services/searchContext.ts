/*
 * Turns a session into the context that searchAssets expects, with rights as a lookup for each
 * asset.
 */
import { activeEntitlements, findAccess } from '../commerce/access'
import type { SearchContext } from '../query/searchAssets'
import type { SessionContext } from '../server/ServiceActions'
import { keptRecordings, toRecordingAsset } from '../state/recordings'

/** The viewer's rights and recordings, as a search needs them. */
export const toSearchContext = ({ catalogue, now, user: { household } }: SessionContext): SearchContext => {
  // Worked out once, so that all access checks of a context use the same entitlements.
  const entitlements = activeEntitlements(household, now)
  return {
    catalogue,
    now,
    accessTo: asset => findAccess(asset, entitlements, catalogue)?.access,
    // Recordings are collected only when this is called; without a household there are none.
    recordings: () => (household ? keptRecordings(household, now).map(toRecordingAsset) : []),
  }
}
