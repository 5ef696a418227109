import { filter, from, map, mergeMap, type Observable, of, switchMap, toArray } from 'rxjs'
import { getPageNumberArr } from '../utils/pages'

interface Page {
  totalCount?: number
  objects: unknown[]
}

/** A device has about six connections to the service. What the viewer asks for meanwhile must not wait for a long list. */
const PAGES_AT_ONCE = 4

/**
 * The whole list: its first page, then all others, a few at a time, joined in the order of the pages. All or nothing: a
 * page that fails fails the list.
 */
export const joinPages = <List extends Page>(
  firstPage: Observable<List>,
  pageSize: number,
  requestPage: (pageIndex: number) => Observable<Pick<List, 'objects'>>,
): Observable<List> =>
  firstPage.pipe(
    switchMap(first => {
      const pages = getPageNumberArr(first.totalCount, pageSize, 2)
      if (pages.length === 0) return of(first)
      const load = (page: number) => requestPage(page).pipe(map(({ objects }) => ({ page, objects })))
      return from(pages).pipe(
        mergeMap(load, PAGES_AT_ONCE),
        toArray(),
        // A request that is cancelled ends without a page.
        filter(others => others.length === pages.length),
        map(others => {
          others.sort((a, b) => a.page - b.page)
          return Object.assign(first, { objects: [first, ...others].flatMap(({ objects }) => objects) })
        }),
      )
    }),
  )
