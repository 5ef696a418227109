import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { openWithPin } from './openedScreens'
import {
  ACCESS_LEVEL_ADULT,
  ACCESS_LEVEL_UNCLEAR,
  AccessSubType,
  EnterPinPopupCallbackId,
  PinPopupTypes,
} from './pinConstants'
import { sessionStore } from './sessionStore'

export enum AgeCheckResult {
  NotNeeded = 'NotNeeded',
  Successful = 'Successful',
  /** Never reported: after a wrong PIN the popup stays open. */
  Failed = 'Failed',
}

export type CheckData = { type: 'asset'; ageRestriction: number; isAdult: boolean } | { type: 'link'; isAdult: boolean }

export interface ConditionResult {
  checkRequired: boolean
  data?: CheckData
}

export interface ParentalCheckOptions {
  runOnCondition: () => ConditionResult
  /** The guarded action. Runs at once when no PIN is needed, else after the correct one. */
  onParentalCheckEnd: (result: AgeCheckResult, data?: CheckData) => void
  /** Runs before the popup opens. */
  onParentalRequired?: () => void
  /** Runs when the viewer gives up. It must navigate: the popup then doesn't close itself. */
  onBackPressed?: () => void
  subType?: AccessSubType
}

/** The one gate before restricted content and protected pages. A second check replaces one that still waits. */
export const runWithParentalCheck = (options: ParentalCheckOptions): void => {
  const { runOnCondition, onParentalCheckEnd, onParentalRequired, onBackPressed, subType } = options
  const { checkRequired, data } = runOnCondition()
  if (!checkRequired) {
    onParentalCheckEnd(AgeCheckResult.NotNeeded, data)
    return
  }

  onParentalRequired?.()
  const level = data?.type === 'asset' ? data.ageRestriction : ACCESS_LEVEL_ADULT
  const onConfirm = () =>
    openWithPin(() => {
      if (data) sessionStore.raiseAgeRestrictionLevel(level)
      onParentalCheckEnd(AgeCheckResult.Successful, data)
    })
  if (onBackPressed) callbackManager.subscribe([{ id: EnterPinPopupCallbackId.goBack, cb: onBackPressed }])
  else callbackManager.unsubscribe([EnterPinPopupCallbackId.goBack])
  callbackManager.subscribe([{ id: EnterPinPopupCallbackId.confirm, cb: onConfirm }])
  navigationServices.navigate(Screens.EnterPinPopup, {
    type: PinPopupTypes.Access,
    subType: subType ?? (data?.isAdult ? AccessSubType.Adult : AccessSubType.Parental),
    parentalRating: data?.type === 'asset' && level !== ACCESS_LEVEL_UNCLEAR ? level : undefined,
  })
}
