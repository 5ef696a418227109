/*
 * Chooses the title and subtitle of a PIN popup and the word for the kind of PIN. The tables hold
 * text keys, which are translated only when a label is asked for.
 */
import { i18n } from '@/localization/i18n'
import type { TextKey } from '@/localization/TextKey'
import { AccessSubType, type PinPopupGroup, type PinPopupType, PinPopupTypes } from '../pinConstants'

type Labels = [title?: TextKey, subtitle?: TextKey]

const DEFAULT_LABELS: Labels = ['page.Parental.enterPinCode', 'page.Parental.mustEnter']

const ACCESS_LABELS: Record<AccessSubType, Labels> = {
  [AccessSubType.Adult]: DEFAULT_LABELS,
  [AccessSubType.Settings]: ['page.Parental.enterPinCode', 'page.Parental.enterPinCode'],
  [AccessSubType.Parental]: ['page.Parental.viewThisContent', 'page.Parental.confirmMyAge'],
}

/**
 * Access is left out because its labels depend on the subtype. A new purchase has a title only, so
 * its subtitle comes out undefined.
 */
const STEP_LABELS: Record<Exclude<PinPopupType, 'access'>, Labels> = {
  newParental: ['page.Parental.changeParentalPin', 'page.Parental.parentalPinEntered'],
  confirmParental: ['page.Parental.changeParentalPin', 'page.Parental.parentalPinEnteredAgain'],
  changePin: ['page.Parental.changePurchasePin', 'page.Parental.purchasePinEntered'],
  confirmPinChange: ['page.Parental.changePurchasePin', 'page.Parental.purchasePinEnteredAgain'],
  newPurchase: ['page.Parental.pinToConfirmPurchase'],
}

/**
 * Access without a subtype gets no labels at all, while a missing type gets the default ones.
 */
const getKeys = (type?: PinPopupType, subType?: AccessSubType): Labels => {
  if (type === PinPopupTypes.Access) return (subType && ACCESS_LABELS[subType]) ?? []
  return (type && STEP_LABELS[type]) ?? DEFAULT_LABELS
}

export const getLabelsByType = (type?: PinPopupType, subType?: AccessSubType) => {
  const [title, subtitle] = getKeys(type, subType)
  return { title: title && i18n.t(title), subtitle: subtitle && i18n.t(subtitle) }
}

/**
 * A group is matched by its own constant, not by the steps within it.
 */
export const getTypeOfPinString = (kind: PinPopupGroup | PinPopupType): string | undefined => {
  if (kind === PinPopupTypes.Purchase) return i18n.t('page.Parental.purchaseSingle')
  return kind === PinPopupTypes.Parental ? i18n.t('page.Parental.parentalSingle') : 'error'
}
