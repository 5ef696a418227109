import type { OperatorAccount } from '../state/SignIns'
import { issueToken } from './tokens'

const MINUTE = 60
const HOUR = 60 * MINUTE
const YEAR = 365 * 24 * HOUR

export const issueOperatorTokens = ({ username, isHasty }: OperatorAccount, now: number) => ({
  jwt: issueToken({ sub: username, kind: 'operator', exp: now + (isHasty ? MINUTE : HOUR) }),
  refresh_token: issueToken({ sub: username, kind: 'refresh', exp: now + YEAR }),
})
