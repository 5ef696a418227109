/*
 * Turns the credentials that a viewer presents into a user of the demo state, or throws a
 * ServiceError with a code. Password, access token, chosen service and box PIN each have a lookup,
 * and these four end in refuseSuspended, so that an account is reported as suspended only after
 * its credentials have matched. findOperatorAccount returns undefined instead of throwing, and
 * findByService builds on it.
 */
import { createHash } from 'node:crypto'
import { SILENT_LOGIN } from '../operator/configuration'
import { ServiceError } from '../server/ServiceError'
import type { DemoState, User } from '../state/DemoState'
import { readToken } from './tokens'

export const WRONG_CREDENTIALS = '1011'

const refuseSuspended = (user: User) => {
  if (user.quirks.isSuspended) throw new ServiceError('2001', 'This account is suspended')
  return user
}

/** By name or e-mail address. */
export const findByPassword = (state: DemoState, name: unknown, password: unknown) => {
  // Only the typed name is folded, so stored names and addresses must be in lower case to match.
  const wanted = String(name).trim().toLowerCase()
  const user = [...state.users.values()].find(
    user => [user.username, user.email].includes(wanted) && user.password === password,
  )
  if (!user) throw new ServiceError(WRONG_CREDENTIALS, 'The user name or the password is wrong')
  return refuseSuspended(user)
}

/** By an access token from the sign-in page or the device-code flow. */
export const findByAccessToken = (state: DemoState, accessToken: unknown, now: number) => {
  const user = state.users.get(readToken(accessToken, 'viewer', now)?.sub ?? '')
  if (!user) throw new ServiceError(WRONG_CREDENTIALS, 'The access token is not valid')
  return refuseSuspended(user)
}

export const findOperatorAccount = (state: DemoState, jwt: unknown, now: number) => {
  const name = readToken(jwt, 'operator', now)?.sub
  return state.signIns.operatorAccounts.find(({ username }) => username === name)
}

/** By the operator's token and the service that the viewer has chosen. */
export const findByService = (state: DemoState, jwt: unknown, serviceId: unknown, now: number) => {
  const account = findOperatorAccount(state, jwt, now)
  const service = account?.services.find(({ id }) => id === serviceId)
  // With short-lived tokens, an odd sign-in count refuses even a valid token: at 1 the choice
  // fails, and signing in again makes it 2 and lets it through.
  if (!service || (account?.hasShortLivedTokens && account.signInCount % 2 === 1))
    throw new ServiceError(WRONG_CREDENTIALS, "The operator's token is not valid")
  return refuseSuspended(service.user)
}

const PARTS = { Secret: () => SILENT_LOGIN.LoginTypeID, Pipe: () => '|', PIN: (address: string) => address }

/** By the PIN that a box derives from its MAC address. */
export const findByBox = ({ signIns }: DemoState, pin: unknown) => {
  // A digest can't be turned back into an address, so the PIN of one box after another is computed
  // and compared.
  for (const [address, user] of signIns.boxes) {
    const text = SILENT_LOGIN.Structure.map(part => PARTS[part](address)).join('')
    if (createHash('sha256').update(text).digest('hex') === pin) return refuseSuspended(user)
  }
  throw new ServiceError('2003', 'No box has this PIN')
}
