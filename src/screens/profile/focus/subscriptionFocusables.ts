/*
 * Classifies what has the focus: whether its group is one of the subscription groups, and whether
 * it is the plan button with id 0.
 */
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'

export const SUBSCRIPTION_GROUPS: readonly string[] = [
  FocusableGroups.subscriptionsMyPlanButtons,
  FocusableGroups.subscriptionsMySubsButtons,
  FocusableGroups.subscriptionsCards,
  FocusableGroups.subscriptionsBanners,
]

export const isFocusOnSubscriptions = (group: string | undefined): boolean => SUBSCRIPTION_GROUPS.includes(group ?? '')

/**
 * Ids are strings, so the comparison is with '0'. Without a focused element the result is false.
 */
export const isFirstPlanFocused = (focusableId: FocusableId | undefined): boolean =>
  focusableId?.group === FocusableGroups.subscriptionsMyPlanButtons && focusableId.id === '0'
