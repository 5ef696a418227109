/*
 * Picks the television or mobile version of each part once, when the module loads, so RentSteps
 * can render them without asking for the device. Both versions must accept the same props from
 * rentProps.
 */
import { isTV } from '@/platform/device'
import { ContentForPurchaseMobile } from './mobile/ContentForPurchaseMobile'
import { PincodePanelMobile } from './mobile/PincodePanelMobile'
import { PurchaseStatusMobile } from './mobile/PurchaseStatusMobile'
import { ContentForPurchaseTV } from './tv/ContentForPurchaseTV'
import { PincodePanelTV } from './tv/PincodePanelTV'
import { PurchaseStatusTV } from './tv/PurchaseStatusTV'

export const ContentForPurchase = isTV ? ContentForPurchaseTV : ContentForPurchaseMobile
export const PincodePanel = isTV ? PincodePanelTV : PincodePanelMobile
export const PurchaseStatus = isTV ? PurchaseStatusTV : PurchaseStatusMobile
