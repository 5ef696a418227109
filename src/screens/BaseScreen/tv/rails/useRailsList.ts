/*
 * Turns a page's shown rails into entries ready to render, decides how many of them to render and
 * reports the top rail to the focus managers. Entries are built for all shown rails, so a rail's
 * nextFocusDown may name one that is not rendered yet.
 */
import { useEffect, useMemo, useState } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry } from '@/focus/focusRegistry'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import { RETRY_FOCUSABLE_ID } from '../../rails/RailsPending'
import { usePageRails } from '../../rails/usePageRails'
import { generateFocusableId, isTopRail, useRailsFocusManager } from './railFocus'
import { useRenderCount } from './useRenderCount'

/** How many rails below the first focus are rendered with the page. */
const RAILS_AHEAD = 2

export interface RailsFocusManager {
  onTopRail: (focusableId: FocusableId) => void
  onFirstRequestedFocus: (focusableId: FocusableId) => void
}

export const useRailsList = (link: string, withMaxi: boolean, railsFocusManager: RailsFocusManager) => {
  const { rails: allRails, shownRails, isRailsReady } = usePageRails(link)
  const stores = useMemo(() => shownRails.map(({ rail }) => rail), [shownRails])
  const focus = useRailsFocusManager(stores, withMaxi)

  const entries = useMemo(
    () =>
      shownRails.map(({ rail, index }, row) => ({
        rail,
        position: index,
        focusableId: generateFocusableId(rail.subtype, rail.id),
        nextFocusUp: focus.getNextFocusUp(row),
        nextFocusDown: focus.getNextFocusDown(row),
        requestFocus: !withMaxi && isTopRail(stores, row),
      })),
    [shownRails, stores, focus, withMaxi],
  )

  // A page that is opened again starts on the rail that the viewer left.
  const [rememberedId] = useState(() => focusRegistry.getRememberedFocusableId(link))
  // -1 when nothing is remembered or the remembered rail is no longer shown.
  const rememberedRow = entries.findIndex(entry => shallowObjectCompare(entry.focusableId, rememberedId))
  // With the inline player the first focus lies above the rails, hence -1: 2 rails render at
  // first, against 3 without it. A remembered row 4 gives 7.
  const firstRow = Math.max(rememberedRow, withMaxi ? -1 : 0)
  const renderCount = useRenderCount(firstRow + 1 + RAILS_AHEAD, entries.length)

  // Split into strings so that the effect compares values: rebuilt entries with the same top rail
  // cause no second report. An empty page reports the retry button's id.
  const { group, id } = entries[0]?.focusableId ?? RETRY_FOCUSABLE_ID
  useEffect(() => {
    if (!isRailsReady) return
    railsFocusManager.onTopRail({ group, id })
    // With the inline player, the first focus is reported through maxiFocusManager instead.
    if (!withMaxi) railsFocusManager.onFirstRequestedFocus({ group, id })
  }, [isRailsReady, group, id, withMaxi, railsFocusManager])

  return { rails: entries.slice(0, renderCount), allRails, isRailsReady }
}
