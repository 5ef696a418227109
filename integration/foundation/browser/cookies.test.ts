/*
 * Runs the cookie helpers against a stubbed global `document`, then without one, as on a device.
 * The stub is removed after each test, so the last one finds none.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { checkDocumentExist, getCookie, setCookie } from './cookies'

afterEach(() => vi.unstubAllGlobals())

it('finds a cookie by its exact name', () => {
  vi.stubGlobal('document', { cookie: 'accept_cookie=true; a.b=1; axb=2; share=100%; note=a%3B%20b' })
  expect(getCookie('accept')).toBeUndefined()
  expect(getCookie('cookie')).toBeUndefined()
  expect(getCookie('a.b')).toBe('1')
  expect(getCookie('note')).toBe('a; b')
  // `100%` is malformed encoding, so the raw text comes back.
  expect(getCookie('share')).toBe('100%')
})

it('writes name and value encoded, then the attributes', () => {
  const page = { cookie: '' }
  vi.stubGlobal('document', page)
  setCookie('note', 'a; b', { 'max-age': 60, secure: '', path: '/tv' })
  // `path` comes first because the default holds that place and the given value only replaces it.
  expect(page.cookie).toBe('note=a%3B%20b; path=/tv; max-age=60; secure')
})

it('finds and writes nothing on a device, which has no document', () => {
  expect(checkDocumentExist()).toBe(false)
  setCookie('note', 'a')
  expect(getCookie('note')).toBeUndefined()
})
