import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { HouseholdDeviceGetErrorCodeEnum, LoginErrorCodeEnum } from '../../foundation/constants/errorCodes'
import { codeOf } from '../../foundation/errors/codeOf'

const REFUSALS = new Set<string | undefined>([
  LoginErrorCodeEnum.AppTokenInvalid,
  LoginErrorCodeEnum.AppTokenNotFound,
  LoginErrorCodeEnum.UserSuspended,
  HouseholdDeviceGetErrorCodeEnum.DeviceRemoved,
])

/**
 * Whether the service says that the stored credentials are no longer good. Only that may sign a viewer out unasked: any
 * other failure, however often it comes, may be gone a moment later.
 */
export const areCredentialsRefused = (error: unknown) => REFUSALS.has(codeOf(error))

/** The credentials for renewing the session. The cache encrypts them; never log them. */
export interface StoredCredentials {
  zs: string
  appTokenId: string
  /** The application token itself: its digest opens a session. */
  appTokenHash: string
}

const read = async (key: string) => (await getCacheValue<string>(key, '')) ?? ''

export const readCredentials = async (): Promise<StoredCredentials> => ({
  zs: await read('zs'),
  appTokenId: await read('appTokenId'),
  appTokenHash: await read('appTokenHash'),
})

/** Where there is nothing to forget, nothing is written: in another window somebody may be signing in. */
const store = (key: string, value: string) => {
  if (value) setCacheValue(key, value, KEPT_MS)
  else void vordalGetLocalCache().removeItem(key)
}

export const storeCredentials = ({ zs, appTokenId, appTokenHash }: StoredCredentials) => {
  store('zs', zs)
  store('appTokenId', appTokenId)
  store('appTokenHash', appTokenHash)
}

export const readOperatorToken = async () => ({
  jwt: await read('usernameAndPasswordToken'),
  refreshToken: await read('usernameAndPasswordRefreshToken'),
})

export const storeOperatorToken = (jwt: string, refreshToken: string) => {
  store('usernameAndPasswordToken', jwt)
  store('usernameAndPasswordRefreshToken', refreshToken)
}
