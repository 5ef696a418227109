/*
 * Checks which opener `createOpenLink` picks, what it refuses and how it reports a failure, then
 * how `removeHttpPrefix` shortens addresses. `run` passes in fake openers and returns what they
 * recorded, together with the number of `onFail` calls and the logged messages.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { logger } from '@/logging/logger'
import { createOpenLink, removeHttpPrefix } from './openLink'

describe('openLink', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})

  beforeEach(() => {
    logger.setCategoriesFilter({ mode: 'all' })
    // The logger is shared by the tests. Setting the length empties its list in place, so entries
    // from one case don't show up in the next.
    logger.getLogs().length = 0
  })

  const run = async (url: string, { hasBrowser = false, isKnown = true, breaks = false } = {}) => {
    const opened: string[] = []
    // The recorded text names both the opener and the address it was given. With `breaks` it
    // throws before recording, so `opened` stays empty.
    const openWith = (way: string) => async (address: string) => {
      if (breaks) throw new Error('no activity')
      opened.push(`${way} ${address}`)
    }
    const openLink = createOpenLink({
      canOpen: async () => isKnown,
      open: openWith('system'),
      openInApp: hasBrowser ? openWith('browser') : undefined,
    })
    const onFail = vi.fn()
    await openLink(url, onFail)
    return { opened, failures: onFail.mock.calls.length, logged: logger.getLogs().map(entry => entry.message) }
  }

  // The in-app browser gets web addresses only; other schemes go to the system even when that
  // browser exists.
  it.each([
    { url: 'https://a.example/b', hasBrowser: true, opened: 'browser https://a.example/b' },
    { url: 'https://a.example/b', hasBrowser: false, opened: 'system https://a.example/b' },
    { url: 'market://details?id=tv.example', hasBrowser: true, opened: 'system market://details?id=tv.example' },
    { url: 'qel-rn://auth', hasBrowser: true, opened: 'system qel-rn://auth' },
  ])('opens $url with the $opened', async ({ url, hasBrowser, opened }) => {
    expect(await run(url, { hasBrowser })).toEqual({ opened: [opened], failures: 0, logged: [] })
  })

  // Mixed case and an embedded line break must not hide a scheme, and an address without a scheme
  // is refused too.
  it.each([
    'javascript:alert(1)',
    'JavaScript:alert(1)',
    'java\nscript:alert(1)',
    'data:text/html,x',
    'file:///etc/passwd',
    'intent://x#Intent;component=a/b;end',
    'www.a.example',
  ])('refuses %j', async url => {
    expect(await run(url)).toEqual({ opened: [], failures: 1, logged: [`Unable to open Link: ${url}`] })
  })

  it('says when there is nothing to open or nobody to open it', async () => {
    expect((await run('')).logged).toEqual(['Unable to open empty Link'])
    expect(await run('https://a.example', { isKnown: false })).toMatchObject({ opened: [], failures: 1 })
    // A rejected open counts as one failure and doesn't escape from `openLink`.
    expect(await run('https://a.example', { breaks: true })).toMatchObject({ opened: [], failures: 1 })
  })
})

// Only a leading prefix is cut, so the inner slashes of `a.example//b` stay.
it.each([
  ['https://a.example/b', 'a.example/b'],
  ['//a.example', 'a.example'],
  ['a.example//b', 'a.example//b'],
  ['', undefined],
])('shortens %j to %j', (url, shown) => {
  expect(removeHttpPrefix(url)).toBe(shown)
})
