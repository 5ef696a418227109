import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'

export enum EnterPinPopupCallbackId {
  goBack = 'goBackPinPopup',
  confirm = 'confirmPinPopup',
}

/** What the popup asks for. The two groups also stand for the kinds of PIN. */
export const PinPopupTypes = {
  Access: 'access',
  Parental: { New: 'newParental', Confirm: 'confirmParental' },
  Purchase: { ChangePin: 'changePin', ConfirmPinChange: 'confirmPinChange', NewPurchase: 'newPurchase' },
} as const

type ValueOf<T> = T[keyof T]
export type PinPopupGroup = typeof PinPopupTypes.Parental | typeof PinPopupTypes.Purchase
export type PinPopupType =
  typeof PinPopupTypes.Access | ValueOf<typeof PinPopupTypes.Parental> | ValueOf<typeof PinPopupTypes.Purchase>

export enum AccessSubType {
  Settings = 'settings',
  Parental = 'parental',
  Adult = 'adult',
}

export type EnterPinPopupParams = {
  type?: PinPopupType
  subType?: AccessSubType
  /** In the second step of a PIN change: the digits of the first. Never log it. */
  newPin?: number[]
  parentalRating?: number
}

declare module '@/navigation/RouteParams' {
  interface ParamsByRoute {
    EnterPinPopup: EnterPinPopupParams | undefined
  }
}

export const PIN_LENGTH = 4
export const PIN_PLACES = Array.from({ length: PIN_LENGTH }, (_, place) => place)
/** Wrong entries that start the lock-out. */
export const PIN_ATTEMPTS = 3
/** Milliseconds. */
export const WRONG_PIN_TIMEOUT = 2 * ONE_MINUTE_MILLISECONDS

/** The entry for "no limit" in lists of ages. */
export const AGE_THRESHOLD_NONE = '1000'
export const ACCESS_LEVEL_NOT_RESTRICTED = Number(AGE_THRESHOLD_NONE)
export const ACCESS_LEVEL_ADULT = ACCESS_LEVEL_NOT_RESTRICTED + 1
/** For a rating that can't be read: above every age limit, and free for a household without one. */
export const ACCESS_LEVEL_UNCLEAR = ACCESS_LEVEL_NOT_RESTRICTED - 1
