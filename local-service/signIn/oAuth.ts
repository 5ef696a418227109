/*
 * Runs two ways to an access token, both of which end in grantTo. In the device flow, a screen
 * gets a code pair, the viewer enters the user code at /link, which attaches a user to the stored
 * code, and the screen polls /oauth/token until that has happened. In the page flow, the viewer
 * signs in at /oauth/authorize, is redirected with a short-lived code, and the application
 * exchanges it at /oauth/token. The maps deviceCodes and pageCodes in the state's signIns carry
 * each flow from one request to the next.
 */
import { createHash, randomUUID } from 'node:crypto'
import { linkedPage, linkPage } from '../pages/linkPage'
import { signInPage } from '../pages/signInPage'
import type { Endpoints, HttpReply } from '../server/Endpoints'
import type { CallContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import type { User } from '../state/DemoState'
import { createUserCode, findDeviceCode, formatUserCode } from './codes'
import { findByPassword } from './findViewer'
import { isOwnAddress } from './isOwnAddress'
import { issueToken } from './tokens'

/** Seconds. */
const CODE_LIFETIME = 600
const POLL_INTERVAL = 2
const PAGE_CODE_LIFETIME = 60
const ACCESS_LIFETIME = 3600

const refuse = (error: string): HttpReply => ({ status: 400, body: { error } })

const grantTo = ({ id }: User, now: number): HttpReply => ({
  body: {
    token_type: 'Bearer',
    expires_in: ACCESS_LIFETIME,
    access_token: issueToken({ sub: id, kind: 'viewer', exp: now + ACCESS_LIFETIME }),
    refresh_token: randomUUID(),
  },
})

/**
 * The order of the checks decides what a polling screen hears: an unknown code is invalid, an old
 * one has expired even if a user was attached, and one without a user is still pending. Only
 * success removes the code here, so polling can go on until then, and a second exchange gets
 * invalid_grant.
 */
const exchangeDeviceCode = ({ device_code }: Record<string, unknown>, { state, now }: CallContext) => {
  const { deviceCodes } = state.signIns
  const code = deviceCodes.get(String(device_code))
  if (!code) return refuse('invalid_grant')
  if (code.expiry <= now) return refuse('expired_token')
  if (!code.user) return refuse('authorization_pending')
  deviceCodes.delete(code.deviceCode)
  return grantTo(code.user, now)
}

const exchangePageCode = (body: Record<string, unknown>, { state, now }: CallContext) => {
  const { pageCodes } = state.signIns
  const code = pageCodes.get(String(body.code))
  // A code is used up even by a failed attempt.
  pageCodes.delete(String(body.code))
  // The verifier must hash to the challenge that came with the authorization request, which ties
  // the exchange to whoever began it. Client and redirect address have to be the same as then,
  // too.
  const challenge = createHash('sha256').update(String(body.code_verifier)).digest('base64url')
  const fits =
    code &&
    code.expiry > now &&
    code.clientId === body.client_id &&
    code.redirectUri === body.redirect_uri &&
    code.challenge === challenge
  return fits ? grantTo(code.user, now) : refuse('invalid_grant')
}

/** Returns the user, or the form again with an error message. */
const signIn = (body: Record<string, unknown>, { state }: CallContext, ask: (problem: string) => string) => {
  try {
    return { user: findByPassword(state, body.username, body.password) }
  } catch (error) {
    // Only refusals become a form with a message and status 401; any other error is passed on, so
    // that a fault in the program doesn't look like a wrong password.
    if (!(error instanceof ServiceError)) throw error
    return { reply: { status: 401, body: ask(`${error.message}.`) } }
  }
}

const text = (value: unknown) => (typeof value === 'string' ? value : '')

/** The operator's authorization server, with the two pages that viewers see of it. */
export const oAuth: Endpoints = {
  'POST /oauth/device': (_request, { state, now, address }) => {
    const { deviceCodes } = state.signIns
    // Expired codes are cleared out when a new one is requested, so until then the lookups have to
    // check the expiry themselves.
    for (const { deviceCode, expiry } of deviceCodes.values()) if (expiry <= now) deviceCodes.delete(deviceCode)
    const code = { deviceCode: randomUUID(), userCode: createUserCode(), expiry: now + CODE_LIFETIME }
    deviceCodes.set(code.deviceCode, code)
    return {
      body: {
        device_code: code.deviceCode,
        user_code: formatUserCode(code.userCode),
        verification_uri: `${address}/link`,
        interval: POLL_INTERVAL,
        expires_in: CODE_LIFETIME,
      },
    }
  },

  'POST /oauth/token': ({ body }, context) =>
    body.grant_type === 'authorization_code' ? exchangePageCode(body, context) : exchangeDeviceCode(body, context),

  'GET /link': ({ query }) => ({ body: linkPage({ code: query.get('code') ?? '' }) }),

  'POST /link': ({ body }, context) => {
    const form = { code: text(body.code), username: text(body.username) }
    const code = findDeviceCode(context.state, body.code, context.now)
    if (!code) {
      const problem = 'No screen shows this code. Look again: it changes every few minutes.'
      return { status: 400, body: linkPage({ ...form, problem, isCodeWrong: true }) }
    }
    // A failed sign-in leaves the device code untouched, so the viewer can correct the password
    // and send the form again.
    const { user, reply } = signIn(body, context, problem => linkPage({ ...form, problem }))
    if (reply) return reply
    // The first user to enter the code keeps it; submitting twice changes nothing.
    code.user ??= user
    return { body: linkedPage(code.user.firstName) }
  },

  'GET /oauth/authorize': ({ query }) => {
    const request = Object.fromEntries(query)
    return isOwnAddress(request.redirect_uri)
      ? { body: signInPage({ request }) }
      : { status: 400, body: signInPage({ problem: 'This link is not from the application.' }) }
  },

  'POST /oauth/authorize': ({ body }, context) => {
    // The password is taken out here, so the form that is shown again after a failure gets the
    // user name and the request's fields but not the password.
    const { username, password: _, ...request } = body as Record<string, string>
    const { redirect_uri: redirectUri = '', client_id: clientId = '', code_challenge: challenge = '' } = request
    if (!isOwnAddress(redirectUri) || !challenge)
      return { status: 400, body: signInPage({ problem: 'This link is not from the application.' }) }
    const { user, reply } = signIn(body, context, problem => signInPage({ request, username, problem }))
    if (reply) return reply
    const code = randomUUID()
    const expiry = context.now + PAGE_CODE_LIFETIME
    context.state.signIns.pageCodes.set(code, { user, clientId, redirectUri, challenge, expiry })
    const separator = redirectUri.includes('?') ? '&' : '?'
    return { status: 303, headers: { location: `${redirectUri}${separator}code=${code}` } }
  },
}
