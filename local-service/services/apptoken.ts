/*
 * Issues, deletes and redeems application tokens, which the state keeps by id. `add` ties a token
 * to the user of the current session; `startSession` later opens a session for that user and
 * leaves the token in place, so it can serve again.
 */
import { createHash, randomUUID } from 'node:crypto'
import type { ServiceActions } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { wireObject } from '../server/wireObject'
import { openSession } from '../state/sessions'

interface StartSessionParams {
  id?: string
  tokenHash?: string
  udid?: string
}

/** Tokens that open a user's next session without a password. */
export const apptoken: ServiceActions = {
  add: (_params, { state, session, user, now }) => {
    const appToken = { id: randomUUID(), token: randomUUID(), user, udid: session.udid }
    state.signIns.appTokens.set(appToken.id, appToken)
    const { id, token } = appToken
    return wireObject('RevudaAppToken', { id, token, createDate: now, updateDate: now })
  },

  delete: ({ id = '' }: { id?: string }, { state }) => {
    if (!state.signIns.appTokens.delete(id)) throw new ServiceError('500055', 'There is no such application token')
    return true
  },

  /** The caller has an anonymous session already, and proves with a hash that it knows the token. */
  startSession: ({ id = '', tokenHash, udid = '' }: StartSessionParams, { state, session, now }) => {
    const appToken = state.signIns.appTokens.get(id)
    // The hash covers the caller's `zs` followed directly by the token, so it is different for
    // another session.
    const expected = appToken && createHash('sha256').update(`${session.zs}${appToken.token}`).digest('hex')
    // For an unknown id `expected` is undefined and would equal a missing hash, so the token
    // itself must be tested too.
    if (!appToken || tokenHash !== expected || appToken.user.quirks.isRenewalRefused)
      throw new ServiceError('50022', 'The application token is not valid')
    const { zs } = openSession(state, appToken.user, udid, now)
    return wireObject('RevudaSessionInfo', { zs })
  },
}
