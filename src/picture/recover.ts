import { growingPause, reconnectPause } from '@integration'
import type { PlayRequest } from './PlayRequest'

/** A stream that dies is reloaded so often before the viewer is told. */
export const RELOADS = 5
/**
 * Of the second reload and the further ones, which ask the service. When many pictures break off together, they don't
 * all ask together. The first reload is for a hiccup of one viewer: it comes at once, and asks nobody.
 */
const RELOAD_PAUSES = { firstMs: 2000, longestMs: 4000 }
/** Nobody waits longer in front of a spinner, however few reloads have failed: each can take long to. */
const LONGEST_SILENCE_MS = 20_000
/** A picture that has moved for so long was sound: what fails after it is counted anew. */
const SOUND_PICTURE_MS = 10_000
/** When a stream was stopped for another one, that one must be asked for within this time. */
const CHANGE_MS = 20_000
/** How often a locked picture on the home page looks whether its programme is over. It asks nobody. */
const LOCK_CHECK_MS = 60_000
/** How long the home page keeps a paused picture. */
const HOME_PAUSE_MS = 3_600_000

/** What the viewer wants to see. It outlasts whatever becomes of the playback. */
export interface Wish {
  request: PlayRequest
  isPaused: boolean
  /** It has been looked up: it is the asset of the player store, which also keeps the place in it. */
  isFound: boolean
}

export interface Failure {
  isLimit?: boolean | undefined
  /** The household has no right to it, as after the end of a plan. */
  isNotInPlan?: boolean | undefined
  code?: string | undefined
}

/** All that is true of the picture. What views show, and what the application does by itself, follows from it. */
export interface Picture {
  wish: Wish | undefined
  /** What the player has. Only "running" moves; "still" is paused; "changing" has been stopped for what follows. */
  stream: 'none' | 'changing' | 'loading' | 'running' | 'stalled' | 'still'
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
  /** Loads of the same since the last picture. */
  reloads: number
  /** A failed multicast stream is being replaced by unicast. */
  isFallback: boolean
  /** What the viewer is told, until a picture is there or something else is asked for. */
  failure: Failure | undefined
  /** The viewer has read it. Further failures say nothing new, except where there is nothing else to see. */
  isTold: boolean
  /** The asset's first picture has been there, or its load has failed. */
  hasBegun: boolean
  /** How long the stream's picture has moved, and since when it does. */
  ranMs: number
  movingSince: number
  /** Since when the viewer has waited for a picture. */
  awaitedSince: number
}

export type PictureEvent =
  /** Something is looked up and loaded, whoever wants it. `isRepeated`: the same once more. */
  | { type: 'asked'; request: PlayRequest; isOwnTry?: boolean; isRepeated?: boolean }
  /** The service knows what was asked for. */
  | { type: 'found' }
  /** The player has been given the stream. */
  | { type: 'loads' }
  | { type: 'paused' | 'resumed' }
  /** The player's own reports. It also stands still when the system pauses it, as for a phone call. */
  | { type: 'moves' | 'stalled' | 'standsStill' }
  /** A running stream, or its reload. */
  | { type: 'died'; isOutage: boolean; code?: string }
  /** A playback that never began. */
  | { type: 'failed'; isOutage: boolean; isLimit?: boolean; isNotInPlan?: boolean }
  /** Another stream takes the place of the failed one, with all its tries. */
  | { type: 'replaced' }
  /** Something else is about to be asked for; "stopped" if the stream has ended for it. */
  | { type: 'changes' | 'stopped' }
  /** Nobody can see the picture any more; they can again, or the connection is back. */
  | { type: 'left' | 'returned' }
  | { type: 'locked' }
  /** Nobody wants any more what the player has; "cancelled": nor what is still being looked up. */
  | { type: 'dropped' | 'cancelled' }
  | { type: 'told' }
  | { type: 'homeOpened' | 'homeClosed' }

export const NOTHING: Picture = {
  wish: undefined,
  stream: 'none',
  obstacle: 'none',
  isAway: false,
  isHome: false,
  isOwnTry: false,
  failures: 0,
  reloads: 0,
  isFallback: false,
  failure: undefined,
  isTold: false,
  hasBegun: false,
  ranMs: 0,
  movingSince: 0,
  awaitedSince: 0,
}

const getRanMs = ({ stream, ranMs, movingSince }: Picture, now: number): number =>
  stream === 'running' ? ranMs + now - movingSince : ranMs

/** The end of a picture that was there, or the beginning of the wait for one that isn't. */
const getLastSeen = ({ stream, awaitedSince }: Picture, now: number): number =>
  stream === 'running' || stream === 'still' ? now : awaitedSince

const fail = (state: Picture, now: number, isOutage: boolean, atLeast: number, failure: Failure = {}): Picture => {
  const ranMs = getRanMs(state, now)
  const before = ranMs > SOUND_PICTURE_MS ? 0 : state.failures
  const awaitedSince = getLastSeen(state, now)
  const isLongAwaited = isOutage && now - awaitedSince >= LONGEST_SILENCE_MS
  const failures = Math.max(before + 1, isLongAwaited ? RELOADS + 1 : atLeast)
  const isGivenUp = failures > RELOADS
  return {
    ...state,
    stream: 'none',
    obstacle: isOutage || !isGivenUp ? 'none' : 'refused',
    isOwnTry: false,
    failures,
    failure: isGivenUp ? failure : undefined,
    // On the full screen any picture, however short, has taken the message away.
    isTold: state.isTold && before > RELOADS && (state.isHome || ranMs === 0),
    hasBegun: true,
    ranMs: 0,
    awaitedSince,
  }
}

const begin = (state: Picture, isPaused: boolean): Picture => ({
  ...state,
  wish: state.wish && { ...state.wish, isPaused },
  reloads: 0,
  isFallback: false,
  failure: undefined,
  hasBegun: true,
})

/** A newer wish than what the player has. */
const isBeingLookedUp = ({ stream, wish }: Picture): boolean => stream === 'loading' && wish?.isFound === false

/** What an event makes of the state. The same state if nothing has changed. */
export const recover = (state: Picture, event: PictureEvent, now: number): Picture => {
  const { wish, stream, isAway, isHome } = state
  switch (event.type) {
    case 'asked': {
      const { request, isOwnTry = false, isRepeated = false } = event
      const isNew = !isOwnTry && !isRepeated
      return {
        ...state,
        wish: { request, isPaused: request.isPaused ?? false, isFound: false },
        stream: 'loading',
        obstacle: 'none',
        // `play` looks again before it loads.
        isAway: false,
        isOwnTry,
        failures: isOwnTry ? state.failures : 0,
        reloads: isRepeated ? state.reloads + 1 : state.reloads,
        isFallback: state.isFallback && !isNew,
        failure: isNew ? undefined : state.failure,
        isTold: state.isTold && !isNew,
        ranMs: 0,
        awaitedSince: isOwnTry && state.failures > 0 ? state.awaitedSince : now,
      }
    }
    case 'found':
      return wish && !wish.isFound ? { ...state, wish: { ...wish, isFound: true } } : state
    case 'loads':
      return stream === 'loading' ? state : { ...state, stream: 'loading', obstacle: 'none', isAway: false }
    case 'paused':
    case 'resumed': {
      const isPaused = event.type === 'paused'
      return wish && wish.isPaused !== isPaused ? { ...state, wish: { ...wish, isPaused } } : state
    }
    case 'moves':
      return stream === 'running' ? state : { ...begin(state, false), stream: 'running', movingSince: now }
    case 'stalled':
      return stream === 'running'
        ? { ...state, stream: 'stalled', ranMs: getRanMs(state, now), awaitedSince: now }
        : state
    case 'standsStill':
      // On the home page nobody would start it again. There is nothing to say, as after a phone call.
      if (isHome && wish?.isPaused === false) return { ...fail(state, now, true, RELOADS + 1), failure: undefined }
      return { ...begin(state, true), stream: 'still', ranMs: getRanMs(state, now) }
    case 'died':
      return fail(state, now, event.isOutage, 1, { code: event.code })
    case 'failed': {
      const { isOutage, isLimit, isNotInPlan } = event
      return { ...fail(state, now, isOutage, RELOADS + 1, { isLimit, isNotInPlan }), isFallback: false }
    }
    case 'replaced':
      return { ...state, stream: 'none', obstacle: 'none', failures: 0, isFallback: true, failure: undefined }
    case 'changes': {
      const ranMs = getRanMs(state, now)
      return { ...state, stream: 'changing', obstacle: 'none', isAway: false, failure: undefined, ranMs }
    }
    case 'stopped':
      if (stream === 'none' || stream === 'changing' || isBeingLookedUp(state)) return state
      return { ...state, stream: 'changing', ranMs: getRanMs(state, now), awaitedSince: getLastSeen(state, now) }
    case 'left':
      return { ...state, stream: 'none', isAway: true }
    case 'returned': {
      if (stream === 'loading' || stream === 'running' || stream === 'still')
        return isAway ? { ...state, isAway: false } : state
      // The return of the connection answers neither a PIN popup nor a refusal, and something else may be on its way.
      if (!isAway && (state.obstacle !== 'none' || stream === 'changing')) return state
      return { ...state, stream: 'none', obstacle: 'none', isAway: false, failures: 0, failure: undefined }
    }
    case 'locked':
      return { ...state, stream: 'none', obstacle: 'locked' }
    case 'dropped':
      if (isBeingLookedUp(state)) return state.hasBegun ? { ...state, hasBegun: false } : state
      return { ...state, wish: undefined, stream: 'none', obstacle: 'none', hasBegun: false }
    case 'cancelled':
      return { ...state, wish: undefined, stream: 'none', obstacle: 'none' }
    case 'told':
      return state.isTold || !state.failure ? state : { ...state, isTold: true }
    case 'homeOpened':
      return { ...state, isHome: true }
    case 'homeClosed':
      return { ...state, isHome: false }
  }
}

/** The reloads of which the viewer sees only that the picture is awaited. */
const isReloadedSoon = ({ wish, stream, obstacle, isAway, failures }: Picture): boolean =>
  wish !== undefined && stream === 'none' && obstacle === 'none' && !isAway && failures <= RELOADS

/** The flags that views read. */
export const getIsPaused = ({ wish, stream }: Picture): boolean => wish?.isPaused ?? stream === 'still'

export const getIsPlaying = (state: Picture): boolean =>
  ['running', 'stalled', 'still'].includes(state.stream) && !getIsPaused(state)

export const getIsLoading = (state: Picture): boolean =>
  state.stream === 'loading' || state.stream === 'changing' || isReloadedSoon(state)

/** What the viewer is told in place of a picture, never over one. */
export const getMessage = (state: Picture, isConnected: boolean): 'noConnection' | 'limit' | 'failure' | undefined => {
  const { wish, stream, obstacle, isAway, failures, failure } = state
  if (!wish || isAway || obstacle === 'locked' || stream === 'running' || stream === 'still') return undefined
  if (!isConnected && (stream === 'stalled' || failures > 0)) return 'noConnection'
  return failure && (failure.isLimit ? 'limit' : 'failure')
}

/** A stream that has just broken off is opened again at its known address, also in an outage of the service. */
export const needsService = ({ stream, failures }: Picture): boolean => stream !== 'none' || failures !== 1

/** The one policy of pauses: milliseconds until the application tries by itself, undefined if it must not. */
export const getPauseBeforeTry = (state: Picture): number | undefined => {
  const { wish, stream, obstacle, isAway, isHome, failures } = state
  if (isAway) return undefined
  if (stream === 'changing') return CHANGE_MS
  if (isHome && stream === 'still') return HOME_PAUSE_MS
  if (stream !== 'none') return undefined
  if (!isHome && (!wish || obstacle !== 'none')) return undefined
  if (obstacle === 'locked') return LOCK_CHECK_MS
  if (isReloadedSoon(state)) return failures < 2 ? 0 : growingPause(failures - 1, RELOAD_PAUSES)
  // Nobody waits for it.
  if (wish?.isPaused) return undefined
  return reconnectPause(Math.max(1, failures - RELOADS))
}
