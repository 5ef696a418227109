/*
 * Two memoised rails of the box's applications share one hook, which takes the cards from
 * useRailLauncherApps and shapes them into the props of InsetRail. The applications rail renders
 * nothing while it has no cards, whereas the links rail is drawn from the start. An effect tells
 * the page through onEmpty when loading has ended without a card.
 */
import { memo, useEffect } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { RailState } from '../model/itemsToCards'
import { InsetRail } from '../tv/PageRail'
import type { RailPlacement } from '../tv/RailList'
import { LauncherCategoryApp } from './LauncherCategoryApp'
import { type LauncherRailSource, useRailLauncherApps } from './useRailLauncherApps'

interface ApplicationsRailProps extends RailPlacement, Partial<Omit<LauncherRailSource, 'theme' | 'focusableId'>> {
  /** Called when the box has answered, and has nothing for this rail. */
  onEmpty?: (focusableId: FocusableId) => void
}

/** A page's "apps" rail names no category, and shows the applications. */
const useApplicationsList = ({
  launcherCategoryApp = LauncherCategoryApp.APP,
  onEmpty,
  requestFocus,
  ...props
}: ApplicationsRailProps) => {
  const { name, listRef, ...rail } = useRailLauncherApps({ ...props, launcherCategoryApp })
  const { focusableId } = props
  const hasCards = rail.cards.length > 0
  // Both checks are needed: a bad update sets loadedEmpty while the earlier cards stay on screen,
  // and a rail that is still loading has no cards either.
  const isEmpty = !hasCards && rail.railState === RailState.loadedEmpty
  useEffect(() => {
    if (isEmpty) onEmpty?.(focusableId)
  }, [isEmpty, onEmpty, focusableId])
  // Focus is requested only once there is a card to take it.
  return {
    ...props,
    ...rail,
    ref: listRef,
    title: name,
    railType: launcherCategoryApp,
    requestFocus: requestFocus && hasCards,
  }
}

export const RailApplicationsContainer = memo((props: ApplicationsRailProps) => {
  const list = useApplicationsList(props)
  return list.cards.length > 0 ? <InsetRail {...list} /> : null
})

/**
 * The props come after LINKS, so a category given by the caller wins.
 */
export const RailApplicationsLinksContainer = memo((props: ApplicationsRailProps) => (
  <InsetRail {...useApplicationsList({ launcherCategoryApp: LauncherCategoryApp.LINKS, ...props })} />
))
