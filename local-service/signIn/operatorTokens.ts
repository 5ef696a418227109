/*
 * Issues two signed tokens for an operator account: a refresh token for 365 days and a jwt for an
 * hour, or for a minute if the account has short-lived tokens.
 */
import type { OperatorAccount } from '../state/SignIns'
import { issueToken } from './tokens'

const MINUTE = 60
const HOUR = 60 * MINUTE
const YEAR = 365 * 24 * HOUR

export const issueOperatorTokens = ({ username, hasShortLivedTokens }: OperatorAccount, now: number) => ({
  jwt: issueToken({ sub: username, kind: 'operator', exp: now + (hasShortLivedTokens ? MINUTE : HOUR) }),
  refresh_token: issueToken({ sub: username, kind: 'refresh', exp: now + YEAR }),
})
