import type { ServiceActions } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { wireObject } from '../server/wireObject'
import type { Session, User } from '../state/DemoState'
import { createGuest, openSession } from '../state/sessions'

interface LoginParams {
  username?: string
  password?: string
  udid?: string
}

export const ottuser: ServiceActions = {
  anonymousLogin: {
    open: ({ udid = '' }: { udid?: string }, { state, now }) =>
      toLoginSession(openSession(state, createGuest(), udid, now)),
  },

  login: {
    open: ({ username, password, udid = '' }: LoginParams, { state, now }) => {
      const user = [...state.users.values()].find(user => user.username === username && user.password === password)
      if (!user) throw new ServiceError('1011', 'The user name or the password is wrong')
      return wireObject('RevudaLoginResponse', {
        user: toUser(user),
        loginSession: toLoginSession(openSession(state, user, udid, now)),
      })
    },
  },

  get: (_params, { user }) => toUser(user),
}

const toLoginSession = ({ zs, expiry }: Session) => wireObject('RevudaLoginSession', { zs, expiry })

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
