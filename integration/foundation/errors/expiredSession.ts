import { HouseholdDeviceGetErrorCodeEnum } from '../constants/errorCodes'

const failuresAfterRenewal = new WeakSet<object>()

export const isExpiredSessionCode = (code: unknown) => code === HouseholdDeviceGetErrorCodeEnum.ExpiredZs

/** Notes that a request failed although its session had just been renewed: no renewal will deal with it any more. */
export const markFailedAfterRenewal = (error: unknown) => {
  if (error instanceof Error) failuresAfterRenewal.add(error)
}

export const hasFailedAfterRenewal = (error: unknown) => error instanceof Error && failuresAfterRenewal.has(error)
