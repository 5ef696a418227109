import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'

/** The claims in a signed token. */
export interface Claims {
  /** The user's id, or the operator account's name. */
  sub: string
  kind: 'viewer' | 'operator' | 'refresh'
  /** Seconds since the epoch. */
  exp: number
}

const key = randomBytes(32)
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')
const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url')
const HEADER = encode({ alg: 'HS256', typ: 'JWT' })

export const issueToken = (claims: Claims) => {
  const text = `${HEADER}.${encode(claims)}`
  return `${text}.${sign(text)}`
}

/** Undefined if the token is forged, of another kind or expired. */
export const readToken = (token: unknown, kind: Claims['kind'], now: number): Claims | undefined => {
  const [header = '', payload = '', signature = ''] = String(token).split('.')
  const expected = Buffer.from(sign(`${header}.${payload}`))
  const given = Buffer.from(signature)
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return
  const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString())
  return claims.kind === kind && claims.exp > now ? claims : undefined
}
