import { activeEntitlements, findAccess } from '../commerce/access'
import type { SearchContext } from '../query/searchAssets'
import type { SessionContext } from '../server/ServiceActions'
import { keptRecordings, toRecordingAsset } from '../state/recordings'

/** What a search has to know of the viewer who asks. */
export const toSearchContext = ({ catalogue, now, user: { household } }: SessionContext): SearchContext => {
  const entitlements = activeEntitlements(household, now)
  return {
    catalogue,
    now,
    accessTo: asset => findAccess(asset, entitlements, catalogue)?.access,
    recordings: () => (household ? keptRecordings(household, now).map(toRecordingAsset) : []),
  }
}
