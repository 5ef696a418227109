import { useNavigation } from '@react-navigation/native'
import { use, useEffect, useMemo, useState } from 'react'
import { performanceAnalytics } from '@/analytics/performanceAnalytics'
import { FocusLayerContext } from '@/focus/FocusLayer'
import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry, getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { useLatest } from '@/hooks/useLatest'
import { navigationServices } from '@/navigation/navigationServices'
import { useIsFocusedWhile } from '@/navigation/useIsFocusedWhile'
import { useBackButton } from '@/platform/back/useBackButton'
import { runState } from '@/stores/runState'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import { type FireMenuEvent, FocusEventsEnum, useScreenFocusManager } from '@/widgets/TopMenu/screenFocusManager'
import { areFirstRailsReady, getRails } from '../../rails/pageRails'
import { focusPageStart } from '../focusPageStart'

/** Back leads from a card to the page's first focus, and from there to the previous page or the menu. */
export const useBackButtonFocusHandling = (
  fireEvent: FireMenuEvent,
  firstRequestedFocusId: FocusableId | undefined,
) => {
  const navigation = useNavigation()
  const layer = use(FocusLayerContext)
  const firstId = useLatest(firstRequestedFocusId)

  // Subscribes only once, which leaves the menu's and the top rail's handlers ahead of it.
  useBackButton(() => {
    if (!navigation.isFocused() || !focusRegistry.isInFront(layer)) return false
    const focusedId = getCurrentFocusedFocusableId()
    const canGoBack = navigationServices.canGoBack()
    if (!focusedId) return !canGoBack

    if (!shallowObjectCompare(focusedId, firstId.current)) focusPageStart(firstId.current)
    else if (canGoBack) navigationServices.goBack()
    else fireEvent(FocusEventsEnum.REQUEST_TOP_MENU_FOCUS)
    return true
  })
}

/** Ends the measurement of how long the home page takes to open. */
export const useFirstFocusListener = (isHomePageFocusable: boolean): void =>
  useEffect(() => {
    if (isHomePageFocusable) performanceAnalytics.emitEvent({ type: 'homePageReady', stage: 'stop' })
  }, [isHomePageFocusable])

const SLOW_PAGE_MS = 1000

/** While a page's rails are slow to arrive, the menu has the focus, so that the viewer can go elsewhere. */
const useMenuWhileLoading = (link: string, isLoading: boolean): void => {
  const isWaiting = useIsFocusedWhile(isLoading)
  useEffect(() => {
    // A remembered card keeps its claim to the focus.
    if (!isWaiting || focusRegistry.getRememberedFocusableId(link)) return
    const timer = setTimeout(() => {
      // Asks the stores: a rail that has just rendered may already have requested the focus.
      if (!areFirstRailsReady(getRails(link))) focusRegistry.focusById(MENU_FOCUSABLE_CREDENTIALS)
    }, SLOW_PAGE_MS)
    return () => clearTimeout(timer)
  }, [link, isWaiting])
}

/** Lets the menu, the inline player and the rails tell each other where the focus goes. */
export const useBaseScreenFocus = ({ link, withMaxi }: { link: string; withMaxi: boolean }) => {
  const [firstRequestedFocusId, onFirstRequestedFocus] = useState<FocusableId>()
  const [topRail, onTopRail] = useState<FocusableId>()
  const { addEventListener, fireEvent } = useScreenFocusManager()

  useBackButtonFocusHandling(fireEvent, firstRequestedFocusId)
  useMenuWhileLoading(link, !withMaxi && !firstRequestedFocusId)
  const isHomePage = link === runState.homePageLink
  useFirstFocusListener(isHomePage && Boolean(firstRequestedFocusId))

  return {
    maxiFocusManager: useMemo(() => ({ onFirstRequestedFocus, topRail }), [topRail]),
    railsFocusManager: useMemo(() => ({ onFirstRequestedFocus, onTopRail }), []),
    topMenuFocusManager: useMemo(
      () => ({ addEventListener, firstRequestedFocusId }),
      [addEventListener, firstRequestedFocusId],
    ),
  }
}
