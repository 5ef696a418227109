import { catchError, defer, type MonoTypeOperatorFunction, map, switchMap, tap, throwError } from 'rxjs'
import { failureAsValue, revudaClient, unloggedFailureAsValue } from '../../integration'
import { CategoryItemDeleteAction } from '../../service-client'
import { joinAll } from '../common/joinAll'

/** The categories that an unfinished operation has created. */
export class PendingCategories {
  private readonly ids = new Set<number | undefined>()

  add(id: number | undefined) {
    this.ids.add(id)
  }

  /** Tries them all, and fails if any is left. */
  deleteAll() {
    return defer(() => joinAll([...this.ids].map(id => this.deleteOne(id)))).pipe(
      map(outcomes => {
        const error = outcomes.find(outcome => outcome instanceof Error)
        if (error) throw error
      }),
    )
  }

  /** The stream's own error goes on, also if a delete fails. */
  deleteOnFailure<T>(): MonoTypeOperatorFunction<T> {
    return catchError(error =>
      this.deleteAll().pipe(
        unloggedFailureAsValue(),
        switchMap(() => throwError(() => error)),
      ),
    )
  }

  /** Not `deleteCategory`: a copy's dynamic data links the same asset as the original's, and that asset must stay. */
  private deleteOne(id: number | undefined) {
    return revudaClient()
      .request(new CategoryItemDeleteAction({ id }))
      .pipe(
        tap(() => this.ids.delete(id)),
        failureAsValue(),
      )
  }
}
