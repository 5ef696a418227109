/*
 * Chooses the TV or the mobile screen once, when the module loads.
 */
import { isTV } from '@/platform/device'
import { SubscriptionsScreenMobile } from './SubscriptionsScreenMobile'
import { SubscriptionsScreenTV } from './SubscriptionsScreenTV'

export const SubscriptionsScreen = isTV ? SubscriptionsScreenTV : SubscriptionsScreenMobile
