import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'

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

export const storeCredentials = ({ zs, appTokenId, appTokenHash }: StoredCredentials) => {
  setCacheValue('zs', zs, KEPT_MS)
  setCacheValue('appTokenId', appTokenId, KEPT_MS)
  setCacheValue('appTokenHash', appTokenHash, KEPT_MS)
}

export const readOperatorToken = async () => ({
  jwt: await read('usernameAndPasswordToken'),
  refreshToken: await read('usernameAndPasswordRefreshToken'),
})

export const storeOperatorToken = (jwt: string, refreshToken: string) => {
  setCacheValue('usernameAndPasswordToken', jwt, KEPT_MS)
  setCacheValue('usernameAndPasswordRefreshToken', refreshToken, KEPT_MS)
}
