import { catchError, type MonoTypeOperatorFunction, of } from 'rxjs'
import { maskSecrets } from '../../foundation/privacy/mask'

/** One page of a rail. */
export interface RailPage<T> {
  /** Items on all pages together. */
  totalCount: number
  items: T[]
}

export const emptyPage = <T>(): RailPage<T> => ({ totalCount: 0, items: [] })

/** Logs a failure and emits an empty page, so that one rail can't make the whole page fail. */
export const emptyPageOnFailure = <T>(...label: string[]): MonoTypeOperatorFunction<RailPage<T>> =>
  catchError(error => {
    console.error(...label, maskSecrets(error))
    return of(emptyPage<T>())
  })
