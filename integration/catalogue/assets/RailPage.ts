import { catchError, type MonoTypeOperatorFunction, of } from 'rxjs'
import { maskSecrets } from '../../foundation/privacy/mask'

/** One page of a rail. */
export interface RailPage<T> {
  /** How many items there are on all pages. */
  totalCount: number
  items: T[]
}

export const emptyPage = <T>(): RailPage<T> => ({ totalCount: 0, items: [] })

/** A rail without items says less than an error on the whole page: the failure is only logged. */
export const emptyPageOnFailure = <T>(...label: string[]): MonoTypeOperatorFunction<RailPage<T>> =>
  catchError(error => {
    console.error(...label, maskSecrets(error))
    return of(emptyPage<T>())
  })
