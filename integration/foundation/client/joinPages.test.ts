import { firstValueFrom, of, Subject } from 'rxjs'
import { expect, it } from 'vitest'
import { range } from '../../testing/railService'
import { joinPages } from './joinPages'

it('joins the pages in their order, whichever comes first, and leaves connections free for other requests', async () => {
  const open = new Map<number, Subject<{ objects: number[] }>>()
  const requestPage = (page: number) => {
    const answer = new Subject<{ objects: number[] }>()
    open.set(page, answer)
    return answer
  }
  const list = firstValueFrom(joinPages(of({ totalCount: 20, objects: [1, 2] }), 2, requestPage))
  while (open.size > 0) {
    expect(open.size).toBeLessThanOrEqual(4)
    const page = Math.max(...open.keys())
    const answer = open.get(page)
    open.delete(page)
    answer?.next({ objects: [2 * page - 1, 2 * page] })
    answer?.complete()
  }
  expect((await list).objects).toEqual(range(1, 20))
})
