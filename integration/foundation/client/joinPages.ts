import { forkJoin, map, type Observable, of, switchMap } from 'rxjs'
import { getPageNumberArr } from '../utils/pages'

interface Page {
  totalCount?: number
  objects: unknown[]
}

/**
 * The whole list: its first page, then all others at once, joined in the order of the pages. All or nothing: a page
 * that fails fails the list.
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
      return forkJoin(pages.map(requestPage)).pipe(
        map(others => Object.assign(first, { objects: [first, ...others].flatMap(({ objects }) => objects) })),
      )
    }),
  )
