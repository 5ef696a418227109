import type { RevudaOTTUser } from '../../../service-client'
import { RevudaStringValue } from '../../../service-client/types/values'
import { stores } from '../../container'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import { toBoolean } from '../../foundation/utils/toBoolean'
import type { KeptViewer } from './keptViewer'

const { ageThreshold, pinForPurchase } = DynamicDataTypeEnum

/** Below every rating: whatever has one is locked. */
const AGE_NOT_KNOWN = 0

/** Somebody is signed in, or about to be, and has yet to tell what they have locked. */
const isViewerAwaited = () => {
  const { loginStore, userStore } = stores
  return !userStore.userData && (!loginStore.isAnonymous || loginStore.isPostLoginProcessing)
}

/** An empty text stands for no limit. */
const isAge = (text: string) => !Number.isNaN(Number(text))

/** The age up to which the household may watch without the PIN, as far as it is known; undefined without a limit. */
export const getAgeLimit = (): number | undefined => {
  if (isViewerAwaited()) return AGE_NOT_KNOWN
  const age = stores.userStore.getFromDynamicData(ageThreshold) ?? ''
  return isAge(age) ? Number(age) || undefined : AGE_NOT_KNOWN
}

export const isPurchaseLocked = (): boolean =>
  isViewerAwaited() || toBoolean(stores.userStore.getFromDynamicData(pinForPurchase))

/** In place of a limit that can't be read, the same viewer has that of before. Without any, the operator has lifted it. */
export const keepAgeLimit = (user: RevudaOTTUser, kept: KeptViewer | null) => {
  const { id, dynamicData = {} } = user
  const age = Object.hasOwn(dynamicData, ageThreshold) ? dynamicData[ageThreshold]?.value : ''
  const earlier = kept?.id === id ? kept?.settings[ageThreshold] : undefined
  if ((age === undefined || !isAge(age)) && earlier !== undefined)
    user.dynamicData = { ...dynamicData, [ageThreshold]: new RevudaStringValue({ value: earlier }) }
}
