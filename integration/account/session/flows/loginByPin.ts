import {
  catchError,
  defer,
  EMPTY,
  exhaustMap,
  mergeMap,
  type Observable,
  repeat,
  startWith,
  switchMap,
  takeUntil,
  tap,
  timer,
} from 'rxjs'
import { withTimeLimit } from '../../../foundation/client/withTimeLimit'
import { checkNalogToken, getAuthDevice } from '../oAuth'
import { type AccessTokenLogin, loginByAccessToken } from '../ottUser'

/** Used when the server's reply has no times. */
const DEFAULT_INTERVAL_S = 5
const DEFAULT_LIFETIME_S = 600
const LONGEST_LIFETIME_S = 86_400
/** A slow operator may take this many time limits. */
const SIGN_IN_EXCHANGES = 4

const toMs = (seconds: number, fallback: number) =>
  1000 * Math.min(LONGEST_LIFETIME_S, Math.max(1, seconds > 0 ? seconds : fallback))

/** A request that got no answer in time is left to the next poll. */
const orNothing = <T>(request: Observable<T>, exchanges?: number) =>
  withTimeLimit(request, exchanges).pipe(catchError(() => EMPTY))

/** Asks whether the viewer has entered the code, and signs in when they have. */
const createPoll = (deviceCode: string, signIn: (accessToken: string) => Observable<AccessTokenLogin | Error>) => {
  // The server issues the token only once, so it is kept until the sign-in has an answer.
  let granted: string | undefined
  const signInWith = (accessToken: string) =>
    orNothing(signIn(accessToken), SIGN_IN_EXCHANGES).pipe(
      tap(() => {
        granted = undefined
      }),
    )
  return () =>
    granted
      ? signInWith(granted)
      : orNothing(checkNalogToken(deviceCode)).pipe(
          mergeMap(token => {
            granted = token?.accessToken
            return granted ? signInWith(granted) : EMPTY
          }),
        )
}

/**
 * Shows a code that the viewer enters on another device, and waits for that. Emits `false` for each new code,
 * then the login or its error. Runs until `stop` emits.
 */
export const loginByPin = (
  partnerId: number,
  udid: string | undefined,
  stop: Observable<unknown>,
  showCode: (userCode: string, verificationUri: string) => void,
): Observable<false | AccessTokenLogin | Error> =>
  defer(() => withTimeLimit(getAuthDevice())).pipe(
    switchMap(({ deviceCode, userCode, verificationUri, interval, expiresIn }) => {
      showCode(userCode, verificationUri)
      const pauseMs = toMs(interval, DEFAULT_INTERVAL_S)
      const poll = createPoll(deviceCode, accessToken => loginByAccessToken(partnerId, udid, accessToken))
      return timer(pauseMs, pauseMs).pipe(
        takeUntil(timer(toMs(expiresIn, DEFAULT_LIFETIME_S))),
        // A sign-in may take longer than the pause, and outlive the code.
        exhaustMap(poll),
        startWith(false as const),
      )
    }),
    repeat(),
    takeUntil(stop),
  )
