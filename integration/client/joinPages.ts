import { forkJoin, map, type Observable, of, switchMap } from 'rxjs'
import { getPageNumberArr } from '../utils/pages'

interface Page<T> {
  totalCount?: number
  objects: T[]
}

/**
 * The whole list: its first page, then all others at once, joined in the order of the pages. All or nothing: a page
 * that fails fails the list.
 */
export const joinPages = <T, List extends Page<T>>(
  firstPage: Observable<List & Page<T>>,
  pageSize: number,
  requestPage: (pageIndex: number) => Observable<Page<T>>,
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
