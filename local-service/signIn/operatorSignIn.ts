/*
 * Exchanges an operator account's name and password for the tokens from issueOperatorTokens. A
 * signature is checked only if the request carries one, and both checks come before signInCount
 * goes up, so refused attempts don't alter the count that findByService tests for odd or even.
 */
import { createPublicKey, verify } from 'node:crypto'
import { getSigningKey } from '../operator/configuration'
import type { Endpoints } from '../server/Endpoints'
import { WRONG_CREDENTIALS } from './findViewer'
import { issueOperatorTokens } from './operatorTokens'

const isSignedByBox = async (body: Record<string, unknown>) => {
  const { username, password, service = '', clientId, tvDeviceId, signatureTimestamp, digSign } = body
  // The signature covers this exact text, so the order of the fields and their spelling must equal
  // what the box signed; a missing service counts as empty.
  const text = `username=${username}&password=${password}&service=${service}&clientId=${clientId}&tvDeviceId=${tvDeviceId}&signatureTimestamp=${signatureTimestamp}`
  return verify(
    'sha256',
    Buffer.from(text),
    createPublicKey(await getSigningKey()),
    Buffer.from(String(digSign), 'base64'),
  )
}

const refuse = (message: string) => ({ status: 401, body: { code: WRONG_CREDENTIALS, message } })

/** The operator's own sign-in: user name and password for a token, with which the viewer chooses a service. */
export const operatorSignIn: Endpoints = {
  'POST /operator/token': async ({ body }, { state, now }) => {
    const account = state.signIns.operatorAccounts.find(
      ({ username, email, password }) =>
        [username, email].includes(String(body.username).trim().toLowerCase()) && password === body.password,
    )
    if (!account) return refuse('The user name or the password is wrong')
    if (body.digSign && !(await isSignedByBox(body))) return refuse('The signature is wrong')
    account.signInCount++
    return { body: issueOperatorTokens(account, now) }
  },
}
