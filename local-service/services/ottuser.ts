/*
 * Signs viewers in and out, returns their profile and stores small settings on it. A sign-in first
 * settles on a user, either a fresh guest or one found by token, password or box PIN, and then
 * opens a session for that user and the device's udid. The client gets back the session's zs and
 * expiry; logout removes the session under that same zs.
 */
import type { ServiceActions } from '../server/ServiceActions'
import { wireObject } from '../server/wireObject'
import { findByAccessToken, findByBox, findByPassword, findByService } from '../signIn/findViewer'
import type { DemoState, Session, User } from '../state/DemoState'
import { createGuest, openSession } from '../state/sessions'

interface LoginParams {
  username?: string
  password?: string
  udid?: string
  /** A token in place of user name and password. */
  extraParams?: Record<string, { value?: string } | undefined>
}

interface DynamicDataParams {
  key?: string
  value?: { value?: string }
}

export const ottuser: ServiceActions = {
  anonymousLogin: {
    open: ({ udid = '' }: { udid?: string }, { state, now }) =>
      toLoginSession(openSession(state, createGuest(), udid, now)),
  },

  login: {
    open: ({ username, password, udid = '', extraParams = {} }: LoginParams, { state, now }) => {
      // A token wins over an access token, and both win over user name and password. What counts
      // is that the entry exists: a token entry without a value still goes to findByService.
      const { token, externalId, accessToken } = extraParams
      if (token) return logIn(findByService(state, token.value, externalId?.value, now), udid, state, now)
      if (accessToken) return logIn(findByAccessToken(state, accessToken.value, now), udid, state, now)
      return logIn(findByPassword(state, username, password), udid, state, now)
    },
  },

  loginWithPin: {
    open: ({ pin, udid = '' }: { pin?: string; udid?: string }, { state, now }) =>
      logIn(findByBox(state, pin), udid, state, now),
  },

  logout: (_params, { session, state }) => state.sessions.delete(session.zs),

  get: (_params, { user }) => toUser(user),

  updateDynamicData: ({ key = '', value }: DynamicDataParams, { user }) => {
    // A missing value is stored as empty text, and a number such as 5 as "5".
    const text = String(value?.value ?? '')
    // getPlaybackContext reads display_language from this map, so a change here can affect what
    // plays next.
    user.dynamicData.set(key, text)
    return wireObject('RevudaOTTUserDynamicData', {
      userId: user.id,
      key,
      value: wireObject('RevudaStringValue', { value: text }),
    })
  },
}

const logIn = (user: User, udid: string, state: DemoState, now: number) =>
  wireObject('RevudaLoginResponse', {
    user: toUser(user),
    loginSession: toLoginSession(openSession(state, user, udid, now)),
  })

const toLoginSession = ({ zs, expiry }: Session) => wireObject('RevudaLoginSession', { zs, expiry })

/**
 * A Map would turn into an empty object in JSON, hence the plain one for dynamicData. Without a
 * household, householdId is undefined.
 */
const toUser = ({ id, username, firstName, lastName, email, externalId, household, dynamicData }: User) =>
  wireObject('RevudaOTTUser', {
    id,
    username,
    firstName,
    lastName,
    email,
    externalId,
    householdId: household?.id,
    dynamicData: Object.fromEntries(
      [...dynamicData].map(([key, value]) => [key, wireObject('RevudaStringValue', { value })]),
    ),
  })
