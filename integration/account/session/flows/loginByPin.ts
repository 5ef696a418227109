import { defer, EMPTY, merge, mergeMap, type Observable, of, repeat, switchMap, takeUntil, tap, timer } from 'rxjs'
import { checkNalogToken, getAuthDevice } from '../oAuth'
import { type AccessTokenLogin, loginByAccessToken } from '../ottUser'

/** Used when the server's reply has no times. */
const DEFAULT_INTERVAL_S = 5
const DEFAULT_LIFETIME_S = 600
const LONGEST_LIFETIME_S = 86_400

const toMs = (seconds: number, fallback: number) =>
  1000 * Math.min(LONGEST_LIFETIME_S, Math.max(1, seconds > 0 ? seconds : fallback))

/**
 * Shows a code that the viewer enters on another device, and waits for that. Emits `false` for each new code,
 * then the login or its error. Runs until `stop` emits.
 */
export const loginByPin = (
  partnerId: number,
  udid: string | undefined,
  stop: Observable<unknown>,
  showCode: (userCode: string, verificationUri: string) => void,
): Observable<false | AccessTokenLogin | Error> => {
  /** The server issues the token only once, so it is kept in case the next poll cancels a slow login. */
  const poll = (deviceCode: string) => {
    let granted: string | undefined
    const login = (accessToken: string) =>
      loginByAccessToken(partnerId, udid, accessToken).pipe(
        tap(() => {
          granted = undefined
        }),
      )
    return () =>
      granted
        ? login(granted)
        : checkNalogToken(deviceCode).pipe(
            mergeMap(token => {
              granted = token?.accessToken
              return granted ? login(granted) : EMPTY
            }),
          )
  }

  return defer(getAuthDevice).pipe(
    switchMap(({ deviceCode, userCode, verificationUri, interval, expiresIn }) => {
      showCode(userCode, verificationUri)
      const pauseMs = toMs(interval, DEFAULT_INTERVAL_S)
      const polls = timer(pauseMs, pauseMs).pipe(switchMap(poll(deviceCode)))
      return merge(of(false as const), polls).pipe(takeUntil(timer(toMs(expiresIn, DEFAULT_LIFETIME_S))))
    }),
    repeat(),
    takeUntil(stop),
  )
}
