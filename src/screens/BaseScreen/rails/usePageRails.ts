import { useMemo, useState } from 'react'
import type { RailStoreV2 } from '../../../../integration'
import { LauncherRailsTypes } from '../../../widgets/rails/model/railTypes'
import { isValidRail } from './pageRails'
import { useInitRails } from './useInitRails'
import { useStore } from './useStore'

export interface ShownRail {
  rail: RailStoreV2
  /** Its position among all rails of the page, including those that are left out. */
  index: number
}

/** The rails that a page shows: none until all have answered, then those with cards. */
export const usePageRails = (link: string) => {
  const rails = useStore(link)
  const { isRailsReady } = useInitRails(rails)
  const [lastValidity] = useState(() => new Map<RailStoreV2, boolean>())

  const shownRails = useMemo((): ShownRail[] => {
    if (!isRailsReady) return []
    // A rail that reloads stays as it was, shown or not, so that the page doesn't jump meanwhile.
    // The launcher's rails get their cards only once they are shown.
    for (const rail of rails)
      if (rail.isReady) lastValidity.set(rail, rail.subtype in LauncherRailsTypes || isValidRail(rail))
    return rails.flatMap((rail, index) => (lastValidity.get(rail) ? { rail, index } : []))
  }, [rails, isRailsReady, lastValidity])

  return { rails, shownRails, isRailsReady }
}
