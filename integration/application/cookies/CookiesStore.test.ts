import { afterEach, expect, it, vi } from 'vitest'
import { freshStores } from '../../testing/freshStores'

afterEach(() => vi.unstubAllGlobals())

it('records no consent without a document', () => {
  const { cookieStore } = freshStores().appStore
  cookieStore.acceptCookiePromt('Box')
  expect(cookieStore.cookieAccepted).toBe(false)
})

it('reads a refusal from its cookie, and writes the consent for a year', () => {
  const written: string[] = []
  vi.stubGlobal('document', {
    get cookie() {
      return 'accept_cookie=false'
    },
    set cookie(text: string) {
      written.push(decodeURIComponent(text))
    },
  })
  const { cookieStore } = freshStores().appStore
  cookieStore.checkCookieConfirmation()
  expect(cookieStore.cookieAccepted).toBe(false)
  cookieStore.acceptCookiePromt('Browser')
  expect(cookieStore.cookieAccepted).toBe(true)
  expect(written).toEqual([
    'accept_cookie=true; path=/; max-age=31536000',
    expect.stringMatching(/^cookies_promt=\{"ip":"","date":\d+,"userAgent":"Browser"\}; path=\/; max-age=31536000$/),
  ])
})
