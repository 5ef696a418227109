import type { RailStoreV2 } from '@integration'
import { useMemo, useState } from 'react'
import { focusRegistry } from '@/focus/focusRegistry'
import { LauncherRailsTypes } from '@/widgets/rails/model/railTypes'
import { areFirstRailsReady, getIsRailsReady, isValidRail } from './pageRails'
import { useInitRails } from './useInitRails'
import { useStore } from './useStore'

export interface ShownRail {
  rail: RailStoreV2
  /** Its position among all rails of the page, including those that are left out. */
  index: number
}

/**
 * The rails that a page shows: none until the first have answered, then those with cards. On a slow line the page grows at
 * its end only, so that nothing moves under the viewer.
 */
export const usePageRails = (link: string) => {
  const rails = useStore(link)
  // A page that is opened again returns to the card that the viewer left, wherever it is.
  const [hasPlace] = useState(() => focusRegistry.getRememberedFocusableId(link) !== undefined)
  const { isRailsReady } = useInitRails(rails, hasPlace ? getIsRailsReady : areFirstRailsReady)
  const [lastValidity] = useState(() => new Map<RailStoreV2, boolean>())

  const shownRails = useMemo((): ShownRail[] => {
    if (!isRailsReady) return []
    // A rail that reloads stays as it was, shown or not, so that the page doesn't jump meanwhile.
    // The launcher's rails get their cards only once they are shown.
    for (const rail of rails)
      if (rail.canShow) lastValidity.set(rail, rail.subtype in LauncherRailsTypes || isValidRail(rail))
    const pending = rails.findIndex(rail => !lastValidity.has(rail))
    const answered = pending < 0 ? rails : rails.slice(0, pending)
    return answered.flatMap((rail, index) => (lastValidity.get(rail) ? { rail, index } : []))
  }, [rails, isRailsReady, lastValidity])

  return { rails, shownRails, isRailsReady }
}
