import { reconnectPause } from '../../../integration'

/** A stream that dies is reloaded so often at once. */
export const RELOADS_AT_ONCE = 5
/** A picture that has moved for so long was sound: what fails after it is counted anew. */
const SOUND_PICTURE_MS = 10_000
/** How often a locked picture on the home page looks whether its programme is over. It asks nobody. */
const LOCK_CHECK_MS = 60_000
/** So long the home page keeps a paused picture. */
const HOME_PAUSE_MS = 3_600_000

export interface Recovery {
  /** What the viewer wants. */
  wish: 'nothing' | 'picture' | 'pause'
  /** What the player has. Only "running" moves; "still" is paused. */
  stream: 'none' | 'loading' | 'running' | 'stalled' | 'still'
  /** Why no picture may come back by itself. The home page isn't stopped by a refusal. */
  obstacle: 'none' | 'locked' | 'refused'
  /** Nobody could see it: the application is in the background, or a page covers the picture. */
  isAway: boolean
  /** The home page is in front. It always wants a picture. */
  isHome: boolean
  /** The load is a try of the application's own. It opens no PIN popup on the home page. */
  isOwnTry: boolean
  /** In a row, without a sound picture. */
  failures: number
  /** The latest failure was one more of those that the viewer has been told of. */
  isKnown: boolean
  /** How long the stream's picture has moved, and since when it does. */
  ranMs: number
  movingSince: number
}

export type RecoveryEvent =
  /** A playback is looked up and loaded, whoever wants it. */
  | { type: 'asked'; isPaused?: boolean; isOwnTry?: boolean }
  | { type: 'paused' | 'resumed' }
  /** The player's own reports. It also stands still when the system pauses it, as for a phone call. */
  | { type: 'moves' | 'stalled' | 'standsStill' }
  /** A running stream, or its reload. `reloads` are those that the player store has counted. */
  | { type: 'died'; isOutage: boolean; reloads?: number }
  /** A playback that never began. */
  | { type: 'failed'; isOutage: boolean }
  /** Another stream takes the place of the failed one, with all its tries. */
  | { type: 'replaced' }
  /** Nobody can see the picture any more; they can again, or the network is back. */
  | { type: 'left' | 'returned' }
  | { type: 'locked' }
  /** Nobody wants it any more. */
  | { type: 'dropped' }
  | { type: 'homeOpened' | 'homeClosed' }

export const NOTHING: Recovery = {
  wish: 'nothing',
  stream: 'none',
  obstacle: 'none',
  isAway: false,
  isHome: false,
  isOwnTry: false,
  failures: 0,
  isKnown: false,
  ranMs: 0,
  movingSince: 0,
}

const getRanMs = ({ stream, ranMs, movingSince }: Recovery, now: number): number =>
  stream === 'running' ? ranMs + now - movingSince : ranMs

const fail = (state: Recovery, now: number, isOutage: boolean, atLeast: number): Recovery => {
  const ranMs = getRanMs(state, now)
  const before = ranMs > SOUND_PICTURE_MS ? 0 : state.failures
  const failures = Math.max(before + 1, atLeast)
  const obstacle = isOutage || failures <= RELOADS_AT_ONCE ? 'none' : 'refused'
  // On the full screen any picture, however short, has taken the message away.
  const isKnown = before > RELOADS_AT_ONCE && (state.isHome || ranMs === 0)
  return { ...state, stream: 'none', obstacle, isOwnTry: false, failures, isKnown, ranMs: 0 }
}

/** What an event makes of the state. The same state if nothing has changed. */
export const recover = (state: Recovery, event: RecoveryEvent, now: number): Recovery => {
  const { wish, stream, isAway, isHome, failures } = state
  switch (event.type) {
    case 'asked': {
      const { isPaused = false, isOwnTry = false } = event
      return {
        ...state,
        wish: isPaused ? 'pause' : 'picture',
        stream: 'loading',
        obstacle: 'none',
        // `play` looks again before it loads.
        isAway: false,
        isOwnTry,
        failures: isOwnTry ? failures : 0,
        ranMs: 0,
      }
    }
    case 'paused':
      return wish === 'picture' ? { ...state, wish: 'pause' } : state
    case 'resumed':
      return wish === 'pause' ? { ...state, wish: 'picture' } : state
    case 'moves':
      return stream === 'running' ? state : { ...state, wish: 'picture', stream: 'running', movingSince: now }
    case 'stalled':
      return stream === 'running' ? { ...state, stream: 'stalled', ranMs: getRanMs(state, now) } : state
    case 'standsStill':
      // On the home page nobody would start it again.
      if (isHome && wish === 'picture') return fail(state, now, true, RELOADS_AT_ONCE + 1)
      return { ...state, wish: 'pause', stream: 'still', ranMs: getRanMs(state, now) }
    case 'died':
      return fail(state, now, event.isOutage, (event.reloads ?? 0) + 1)
    case 'failed':
      return fail(state, now, event.isOutage, RELOADS_AT_ONCE + 1)
    case 'replaced':
      return { ...state, stream: 'none', obstacle: 'none', failures: 0 }
    case 'left':
      return { ...state, stream: 'none', isAway: true }
    case 'returned': {
      if (stream === 'loading' || stream === 'running' || stream === 'still')
        return isAway ? { ...state, isAway: false } : state
      // The return of the network answers neither a PIN popup nor a refusal.
      if (!isAway && state.obstacle !== 'none') return state
      return { ...state, stream: 'none', obstacle: 'none', isAway: false, failures: 0 }
    }
    case 'locked':
      return { ...state, stream: 'none', obstacle: 'locked' }
    case 'dropped':
      return { ...state, wish: 'nothing', stream: 'none', obstacle: 'none' }
    case 'homeOpened':
      return { ...state, isHome: true }
    case 'homeClosed':
      return { ...state, isHome: false }
  }
}

/** The one policy of pauses: milliseconds until the application tries by itself, undefined if it must not. */
export const getPauseBeforeTry = ({
  wish,
  stream,
  obstacle,
  isAway,
  isHome,
  failures,
}: Recovery): number | undefined => {
  if (isAway) return undefined
  if (isHome && stream === 'still') return HOME_PAUSE_MS
  if (stream !== 'none') return undefined
  if (!isHome && (wish === 'nothing' || obstacle !== 'none')) return undefined
  if (obstacle === 'locked') return LOCK_CHECK_MS
  if (wish !== 'nothing' && failures <= RELOADS_AT_ONCE) return 0
  // Nobody waits for it.
  if (wish === 'pause') return undefined
  return reconnectPause(Math.max(1, failures - RELOADS_AT_ONCE))
}
