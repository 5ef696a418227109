/*
 * Creates users and guests with defaults for whatever the caller leaves out, and opens their
 * sessions, which are stored in the state under a random UUID.
 */
import { randomUUID } from 'node:crypto'
import type { DemoState, Session, User } from './DemoState'

const DAY = 86_400

export const openSession = (state: DemoState, user: User, udid: string, now: number): Session => {
  // The expiry is absolute, in seconds: 'brief' gets `now + 60`, an account without the quirk a
  // day.
  const session = { zs: randomUUID(), user, udid, expiry: now + (user.quirks.sessionLifetime ?? DAY) }
  state.sessions.set(session.zs, session)
  return session
}

/** A user with empty defaults. */
export const createUser = (details: Partial<User> & Pick<User, 'id' | 'username'>): User => ({
  password: '',
  firstName: '',
  lastName: '',
  email: '',
  externalId: '',
  isGuest: false,
  quirks: {},
  dynamicData: new Map(),
  bookmarks: new Map(),
  favorites: new Map(),
  personalLists: [],
  selections: new Map(),
  ...details,
})

/** Every anonymous session has a guest of its own. */
export const createGuest = () => createUser({ id: '0', username: 'Guest', isGuest: true })
