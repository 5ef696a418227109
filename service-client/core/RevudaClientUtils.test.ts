/*
 * Checks the URLs, parameters and date conversions of the request helpers by calling them
 * directly, without any network.
 */
import { expect, it } from 'vitest'
import { AssetListAction } from '../actions/asset'
import { RevudaClientUtils } from './RevudaClientUtils'
import { RevudaMultiRequest } from './RevudaMultiRequest'

// A blank tag falls back to 'ng-app', and a network tag is joined to the trimmed tag, as in
// 'box_epg'.
it.each([
  { options: { clientTag: ' ' }, address: '/asset/action/list?format=1&clientTag=ng-app' },
  { options: { clientTag: ' box ' }, tag: 'epg', address: '/asset/action/list?format=1&clientTag=box_epg' },
  { options: { avoidClientTag: true, format: '30' }, address: '/asset/action/list?format=30' },
])('addresses a call as $address', ({ options, tag = '', address }) => {
  const request = new AssetListAction()
  if (tag) request.setNetworkTag(tag)
  // The trailing slash is deliberate: the base URL is used unchanged, so the address contains two
  // slashes.
  const endpoint = { endpointUrl: 'http://a/', service: 'asset', action: 'list', ...options }
  expect(RevudaClientUtils.createEndpoint(request, endpoint)).toBe(`http://a//api_v3/service${address}`)
})

it('always names its version of the protocol', () => {
  const multi = new RevudaMultiRequest(new AssetListAction())
  // Only the tag is taken from the client options, so the '1' has no effect.
  expect(RevudaClientUtils.prepareParameters(multi, { apiVersion: '1' })).toMatchObject({ apiVersion: '5.4.0' })
})

// Nested names become bracketed keys, null is written as text, and an existing '?' makes the query
// continue with '&'.
it.each([
  { url: ' http://a ', query: undefined, address: 'http://a' },
  { url: 'http://a', query: { q: 'ä b', none: null }, address: 'http://a?q=%C3%A4%20b&none=null' },
  { url: 'http://a?x=1', query: { f: { g: { h: 2 } }, i: 3 }, address: 'http://a?x=1&f%5Bg%5D%5Bh%5D=2&i=3' },
])('builds $address', ({ url, query, address }) => {
  expect(RevudaClientUtils.buildUrl(url, query)).toBe(address)
})

it('sets a date to the start and the end of its local day', () => {
  // The 600 milliseconds show that only hours, minutes and seconds are set.
  const date = new Date(2024, 2, 31, 12, 30, 15, 600)
  expect(RevudaClientUtils.getStartDateValue(date)).toBe(date)
  expect(date).toEqual(new Date(2024, 2, 31, 0, 0, 0, 600))
  expect(RevudaClientUtils.getEndDateValue(date)).toEqual(new Date(2024, 2, 31, 23, 59, 59, 600))
  expect(RevudaClientUtils.toServerDate(new Date(1_600))).toBe(2)
  expect(RevudaClientUtils.fromServerDate(0)).toBeNull()
})
