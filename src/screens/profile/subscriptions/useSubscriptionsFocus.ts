/*
 * Steers remote control focus in the TV section. It derives the entry point from the lists,
 * remembers the package focused last, and handles the Back and Info keys. Both keys act only while
 * the screen is in front and the focus lies in one of the section's groups. The returned handlers
 * and flags go to the groups, whose focus events in turn feed the state kept here.
 */
import { useIsFocused } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry, getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { useBackButton } from '@/platform/back/useBackButton'
import { requestLeftMenuFocus } from '../focus/profileEvents'
import { isFirstPlanFocused, isFocusOnSubscriptions, SUBSCRIPTION_GROUPS } from '../focus/subscriptionFocusables'
import { useSectionFocus } from '../focus/useSectionFocus'
import { openProviderEntitlementsModal, openSubscriptionDetails } from '../subscriptionNavigation'
import { HBO_PROVIDER, type SubscriptionsData } from './useSubscriptions'

export const firstPlanFocusableId: FocusableId = { group: FocusableGroups.subscriptionsMyPlanButtons, id: '0' }

type Lists = Pick<SubscriptionsData, 'plans' | 'mySubscriptions' | 'heroes' | 'offers'>

/** The topmost entry, so that a household without a plan can enter the pane too. */
const findFirstEntry = ({ plans, mySubscriptions, heroes, offers }: Lists): FocusableId | undefined => {
  if (plans?.length) return firstPlanFocusableId
  if (mySubscriptions?.length) return { group: FocusableGroups.subscriptionsMySubsButtons, id: '0' }
  if (heroes?.length) return { group: FocusableGroups.subscriptionsBanners, id: '0' }
  return offers?.length ? { group: FocusableGroups.subscriptionsCards, id: '0' } : undefined
}

export const useSubscriptionsFocus = (lists: Lists) => {
  const { plans } = lists
  const isInFront = useIsFocused()
  // True until a plan first loses focus, then false for as long as the screen stays mounted.
  const [requestDefaultFocusOnPlan, setRequestDefaultFocusOnPlan] = useState(true)
  // A ref, because moving the focus should not cause a render; the key handler reads it when
  // needed.
  const focusedPackageId = useRef<number>(undefined)
  const firstEntry = findFirstEntry(lists)
  // The first plan is just a stand-by id while the lists are empty, since isReady is then false.
  // Readiness here means that an entry exists, not that loading has finished.
  const menuItemFocusableId = useSectionFocus({
    defaultId: firstEntry ?? firstPlanFocusableId,
    groups: SUBSCRIPTION_GROUPS,
    isReady: Boolean(firstEntry),
  })
  // A function, so that the focus is looked up at the time of the key press and not at the last
  // render.
  const hasFocus = () => isInFront && isFocusOnSubscriptions(getCurrentFocusedFocusableId()?.group)

  // Without a plan to return to, Back leads straight to the menu.
  const backHandler = useStableCallback(() => {
    // False reports the press as not handled, leaving Back to others when the focus is elsewhere.
    if (!hasFocus()) return false
    // With a plan, Back takes two steps: from an offer to the first plan, and from there to the
    // menu.
    if (!plans?.length || isFirstPlanFocused(getCurrentFocusedFocusableId())) requestLeftMenuFocus()
    else focusRegistry.focusById(firstPlanFocusableId)
    return true
  })
  useBackButton(backHandler)

  const openFocusedSubscription = useStableCallback(() => {
    const packageId = focusedPackageId.current
    // Undefined until an entry first gains focus. The id is kept after a blur, so the focus check
    // is needed to ignore an outdated one.
    if (packageId === undefined || !hasFocus()) return
    // The provider entry is recognised by its focus id and opens the modal, as a press on it does.
    // For other entries the details open unless the package is one of the plans; on a plan the key
    // does nothing.
    if (getCurrentFocusedFocusableId()?.id === HBO_PROVIDER) openProviderEntitlementsModal(HBO_PROVIDER)
    else if (!plans?.some(plan => plan.packageData?.id === packageId)) openSubscriptionDetails(packageId)
  })
  useFocusHandleRCU(rcuKeys.RCU_INFO_KEY, openFocusedSubscription, { event: 'KeyUp' })

  // Both callbacks have empty dependencies and so keep their identity, which spares memoized
  // entries a render. They can do so because they touch nothing but a ref and a state setter.
  return {
    onFocus: useCallback((packageId: number) => {
      focusedPackageId.current = packageId
    }, []),
    onBlur: useCallback(() => setRequestDefaultFocusOnPlan(false), []),
    requestDefaultFocusOnPlan,
    menuItemFocusableId,
    immovableFocus: !isInFront,
  }
}
