import { HouseholdDeviceGetErrorCodeEnum } from '../constants/errorCodes'

const failuresAfterRenewal = new WeakSet<object>()

const { ExpiredZs, InvalidZs } = HouseholdDeviceGetErrorCodeEnum

export const isExpiredSessionCode = (code: unknown) => code === ExpiredZs

/** The session has expired, or its token is none: with the stored credentials there will be another. */
export const needsNewSession = (code: unknown) => code === ExpiredZs || code === InvalidZs

/** Notes that a request failed although its session had just been renewed: no renewal will deal with it any more. */
export const markFailedAfterRenewal = (error: unknown) => {
  if (error instanceof Error) failuresAfterRenewal.add(error)
}

export const hasFailedAfterRenewal = (error: unknown) => error instanceof Error && failuresAfterRenewal.has(error)
