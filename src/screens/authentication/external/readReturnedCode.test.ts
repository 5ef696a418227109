/*
 * Checks the lookup of a raw query parameter first, then the reading of a code from a sign-in
 * link.
 */
import { expect, it } from 'vitest'
import { getQueryParamValueFromUrl, readReturnedCode } from './readReturnedCode'

it.each([
  ['a://b?code=abc&state=x', 'abc'],
  ['a://b?state=x&code=', ''],
  ['a://b?Code=abc', undefined],
  ['a://b?code&code=a=b', 'a=b'],
  ['a://b?code=a%2Fb#x', 'a%2Fb#x'],
  ['a://b/code=abc', undefined],
])('reads the code of %s as %j', (url, value) => {
  expect(getQueryParamValueFromUrl(url, 'code')).toBe(value)
})

// Decoding happens once, so "%2525" becomes "%25" and not "%". The "authors" link starts with the
// redirect address too, but the next character is "o", not a slash, "?" or "&".
it.each([
  ['qel-rn://auth?code=a%2Fb%2525', 'a/b%25'],
  ['qel-rn://auth/?code=100%', '100%'],
  ['qel-rn://auth?error=access_denied', undefined],
  ['qel-rn://auth?code=', undefined],
  ['qel-rn://voucher?code=abc', undefined],
  ['qel-rn://authors?code=abc', undefined],
])('signs in from %s with %j', (url, code) => {
  expect(readReturnedCode(url, 'qel-rn://auth')).toBe(code)
})
