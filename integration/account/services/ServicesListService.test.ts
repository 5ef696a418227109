import { beforeEach, expect, it } from 'vitest'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { lastBodyOf, scriptFetch } from '../../testing/scriptedFetch'
import { ServicesListService } from './ServicesListService'

const fetch = scriptFetch()
const params = { dmsSetting: { partnerId: 3001 } } as Partial<ApplicationParameters>

let pager: ServicesListService
beforeEach(() => {
  pager = new ServicesListService('zs')
  pager.setParams(params)
  pager.setBearer('jwt')
})

const answer = (data: Record<string, string>, rest = {}) => {
  const adapterData = Object.fromEntries(
    Object.entries(data).map(([key, value]) => [key, { objectType: 'RevudaStringValue', value }]),
  )
  fetch.mockResolvedValueOnce(
    Response.json({ result: { objectType: 'RevudaSSOAdapterProfileInvoke', adapterData, ...rest } }),
  )
}

it.each([
  [250, [0, 1, 2]],
  [100, [0, 1]],
  [3, [0]],
])('fetches %i services in the pages %j', async (total, pages) => {
  const asked: unknown[] = []
  while (pager.hasMore()) {
    answer({ totalCount: String(total), service_list: '{"ServicesList":[{"Home":7}]}' })
    expect(await pager.fetchNext()).toEqual([{ id: '7', name: 'Home' }])
    asked.push(Number(lastBodyOf(fetch).adapterData[1].value))
  }
  expect(asked).toEqual(pages)
})

it('gives an empty page when the operator sends none', async () => {
  answer({}, { message: 'Error' })
  expect(await pager.fetchPage()).toEqual([])
})

it.each([
  ['the operator refuses', 'jwt', '1011'],
  ['nobody has signed in', '', 500],
])('fails when %s', async (_, bearer, code) => {
  pager.setBearer(bearer)
  answer({}, { message: 'Error', code: '1011' })
  await expect(pager.fetchPage()).rejects.toMatchObject({ message: 'Service list error', code })
})
