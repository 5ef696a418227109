import { randomBytes, randomUUID } from 'node:crypto'
import type { HttpReply } from '../server/Endpoints'
import { readJsonObject } from '../server/params'
import type { DemoState, Session } from '../state/DemoState'
import type { ContentKey } from './mp4/encryption'

/** The one film behind ClearKey. */
export const ENCRYPTED_TITLE = 'Extra Time'

/** Segments are encrypted when they are requested, so every run can have a new key. */
export const CONTENT_KEY: ContentKey = { id: randomBytes(16), value: randomBytes(16) }

export const LICENCE_PATH = '/media/licence'

/** For a session whose right to the film has been checked. The token is not the session's own, as addresses get logged. */
export const issueLicenceUrl = (session: Session) => {
  session.licenceToken ??= randomUUID()
  return `${LICENCE_PATH}?token=${session.licenceToken}`
}

export const answerLicence = (token: string | null, body: string, { sessions }: DemoState): HttpReply => {
  if (![...sessions.values()].some(({ licenceToken }) => licenceToken === token))
    return { status: 403, body: { message: 'The licence token is unknown' } }
  const kid = CONTENT_KEY.id.toString('base64url')
  const kids = readJsonObject(body)?.kids
  if (!Array.isArray(kids) || !kids.includes(kid)) return { status: 404, body: { message: 'There is no such key' } }
  return { body: { keys: [{ kty: 'oct', kid, k: CONTENT_KEY.value.toString('base64url') }], type: 'temporary' } }
}
