/*
 * Turns the household's quota answer into total, free space and a status. Two error codes that
 * mean the service isn't available to the household become a normal result with zero quotas, while
 * other failures still reject.
 */
import { firstValue } from '../../foundation/client/firstValue'
import { HouseholdQuotaErrorCodeEnum } from '../../foundation/constants/errorCodes'
import { QuotaStatusEnum } from '../../foundation/constants/household'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { codeOf } from '../../foundation/errors/codeOf'
import { getHouseholdQuota } from './getHouseholdQuota'

/** Quotas are seconds. */
export interface RecordingSpace {
  totalQuota: number
  availableQuota: number
  status: QuotaStatusEnum
}

export const NO_RECORDING_SPACE: Readonly<RecordingSpace> = {
  totalQuota: 0,
  availableQuota: 0,
  status: QuotaStatusEnum.NpvrServiceNotAllowed,
}

/** Half a year. More free space than this is shown as unlimited. */
const LARGEST_LIMITED_QUOTA_S = 15_778_476

const { ServiceNotAllowed, AccountCdvrNotEnabled } = HouseholdQuotaErrorCodeEnum

/** A household without the recording service is a result, not a failure. */
export const getRecordingSpace = async (): Promise<RecordingSpace> => {
  try {
    const { totalQuota = 0, availableQuota = 0 } = assertPresence(await firstValue(getHouseholdQuota()))
    // The free space decides, not the total, and the limit itself still counts as limited:
    // 15778476 free seconds are limited, 15778477 are unlimited.
    const status =
      availableQuota > LARGEST_LIMITED_QUOTA_S ? QuotaStatusEnum.NpvrUnlimitedQuota : QuotaStatusEnum.NpvrLimitedQuota
    return { totalQuota, availableQuota, status }
  } catch (error) {
    const code = codeOf(error)
    if (code !== ServiceNotAllowed && code !== AccountCdvrNotEnabled) throw error
    console.warn('HouseholdQuota not available for current user. Error code:', code)
    // A copy, so that a caller who changes its result leaves the shared constant as it was.
    return { ...NO_RECORDING_SPACE }
  }
}
