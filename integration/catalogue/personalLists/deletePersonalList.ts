import { concatMap, from, type Observable, of, switchMap } from 'rxjs'
import { PersonalListDeleteAction } from '../../../service-client/actions/personallist'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { revudaClient } from '../../foundation/client/revudaClient'
import { getPersonalList } from './getPersonalList'

/** Emits a failure as an `Error` value. */
export const deletePersonalList = ({ id }: { id?: number }): Observable<unknown> =>
  revudaClient()
    .request(new PersonalListDeleteAction({ personalListId: id }))
    .pipe(failureAsValue())

/** Deletes the entries of a list one after another, up to fifty of them. An entry that fails stays. */
export const deleteAllPersonalList = ({ partnerListId }: { partnerListId: number }): Observable<unknown> =>
  getPersonalList({ partnerListTypes: [partnerListId] }).pipe(
    switchMap(({ objects }) => (objects.length ? from(objects).pipe(concatMap(deletePersonalList)) : of([]))),
  )
