// @vitest-environment happy-dom
// @vitest-environment-options { "settings": { "fetch": { "disableSameOriginPolicy": true } } }

import { assertPresence, serviceReturn } from '@integration'
import { cleanup, renderHook, waitFor } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { withDemoViewer } from '../../../../integration/testing/demoViewer'
import { useSearchResults } from './useSearchResults'

const demo = withDemoViewer()
afterEach(cleanup)

const openSearch = async () => {
  const store = assertPresence(demo.root.search)
  await store.init()
  const { result, rerender } = renderHook(({ text, isShortening }) => useSearchResults(store, text, isShortening), {
    initialProps: { text: '', isShortening: false },
  })
  let length = 0
  const type = (...texts: string[]) => {
    for (const text of texts) {
      rerender({ text, isShortening: text.length < length })
      length = text.length
    }
  }
  const expectState = (state: { railType: string | undefined; loading?: boolean; hasFailed?: boolean }) =>
    waitFor(() => expect({ ...result.current, railType: result.current.results?.railType }).toMatchObject(state))
  await expectState({ railType: 'recommendations', loading: false })
  return { result, type, expectState }
}

it('ends the loading state when a search without hits is repeated', async () => {
  const { result, type, expectState } = await openSearch()
  type('z', 'zz')
  await expectState({ railType: 'recommendations', loading: false })
  type('zzz')
  await expectState({ railType: undefined, loading: true })
  await expectState({ railType: 'search', loading: false })
  type('zzzz', 'zzz', 'zz', 'zzz')
  await expectState({ railType: 'search', loading: false, hasFailed: false })
  type('zz', 'ZZZ')
  await expectState({ railType: 'search', loading: false })
  expect(result.current.results?.railStore.items).toEqual([])
})

it('hides the older results when a search fails, and searches the same text again', async () => {
  const { type, expectState } = await openSearch()
  type('the')
  await expectState({ railType: 'search', loading: false })
  const heal = demo.service.addFault({ action: 'asset/list', code: '4711' })
  type('meri')
  await expectState({ railType: undefined, loading: false, hasFailed: true })
  heal()
  type('me', 'meri')
  await expectState({ railType: 'search', loading: false, hasFailed: false })
})

it('searches again by itself when the service is back', async () => {
  const { type, expectState } = await openSearch()
  const heal = demo.service.addFault({ status: 502 })
  type('meri')
  await expectState({ railType: undefined, loading: false, hasFailed: true })
  await waitFor(() => expect(serviceReturn.isAway).toBe(true))
  heal()
  await serviceReturn.look()
  await expectState({ railType: 'search', loading: false, hasFailed: false })
})

it('brings the recommendations back when the text is cleared during the first search', async () => {
  const { type, expectState } = await openSearch()
  type('t', 'the', '')
  await expectState({ railType: 'recommendations', loading: false })
  type('the', 'th')
  await expectState({ railType: 'recommendations', loading: false })
})
