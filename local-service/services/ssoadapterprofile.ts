/*
 * Handles the sign-in adapter's intents: checking an e-mail address for a password reset, renewing
 * tokens and listing an operator account's services. The invoke action turns the list of key and
 * value pairs into an object, picks the handler by the intent's name and returns its answer.
 * Handlers answer through reply or refuse, so success and refusal have the same shape and differ
 * in their code.
 */
import type { CallContext, ServiceActions } from '../server/ServiceActions'
import { wireObject } from '../server/wireObject'
import { findOperatorAccount } from '../signIn/findViewer'
import { issueOperatorTokens } from '../signIn/operatorTokens'
import { readToken } from '../signIn/tokens'

type AdapterData = Record<string, string | undefined>

interface InvokeParams {
  intent?: string
  adapterData?: { key: string; value?: string }[]
}

/** The SSO adapter's intents. A refusal is returned as a normal result, not as a service error. */
export const ssoadapterprofile: ServiceActions = {
  invoke: ({ intent = '', adapterData = [] }: InvokeParams, context) => {
    // The own-property check keeps an intent such as "toString" from finding a method that all
    // objects inherit.
    const answer = Object.hasOwn(intents, intent) ? intents[intent] : undefined
    // If a key is given twice, the last value wins.
    const given = Object.fromEntries(adapterData.map(({ key, value }) => [key, value]))
    return answer?.(given, context) ?? refuse('7', `Unknown intent "${intent}"`)
  },
}

const intents: Record<string, (data: AdapterData, context: CallContext) => unknown> = {
  'Reset Password': ({ email }, { state: { users, signIns } }) =>
    [...users.values(), ...signIns.operatorAccounts].some(account => account.email === email?.toLowerCase())
      ? reply({})
      : refuse('2000', 'Nobody has this e-mail address'),

  'Refresh Token': ({ refresh_token }, { state: { signIns }, now }) => {
    // An unreadable token gives no name, so no account is found and the refusal below follows.
    const name = readToken(refresh_token, 'refresh', now)?.sub
    const account = signIns.operatorAccounts.find(({ username }) => username === name)
    if (!account) return refuse('1011', 'The refresh token is not valid')
    const { jwt, refresh_token: next } = issueOperatorTokens(account, now)
    return reply({ access_token: jwt, refresh_token: next })
  },

  'Service List': ({ access_token, pageIndex, pageSize }, { state, now }) => {
    const account = findOperatorAccount(state, access_token, now)
    if (!account) return refuse('1011', 'The access token is not valid')
    // A missing, zero or non-numeric size becomes 100.
    const size = Number(pageSize) || 100
    // Pages count from 0: index 2 with size 10 starts at service 20 and ends before 30.
    const start = (Number(pageIndex) || 0) * size
    const page = account.services.slice(start, start + size).map(({ id, name }) => ({ [name]: id }))
    return reply({
      totalCount: String(account.services.length),
      service_list: JSON.stringify({ ServicesList: page }),
    })
  },
}

const reply = (data: Record<string, string>, code = '0', message = 'OK') =>
  wireObject('RevudaSSOAdapterProfileInvoke', {
    code,
    message,
    adapterData: Object.fromEntries(
      Object.entries(data).map(([key, value]) => [key, wireObject('RevudaStringValue', { value })]),
    ),
  })

/**
 * The readable reason travels in the adapter data, while the message is just "Error".
 */
const refuse = (code: string, reason: string) => reply({ reason }, code, 'Error')
