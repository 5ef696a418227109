/*
 * Checks that the store container returns the same instance by either key, builds new ones after a
 * replacement, and refuses unknown keys.
 */
import { expect, it } from 'vitest'
import { resolveStore } from './container'
import { ErrorStore } from './foundation/errors/ErrorStore'
import { freshStores } from './testing/freshStores'

it('gives one instance by token and by class, until the stores are replaced', () => {
  const { errorStore, analytics } = freshStores()
  expect(resolveStore(ErrorStore)).toBe(errorStore)
  expect(resolveStore('analytics')).toBe(analytics)
  expect(freshStores().errorStore).not.toBe(errorStore)
})

it('refuses a class or a token that is not in the table', () => {
  expect(() => resolveStore(class Unknown {})).toThrow('Unknown is not registered as a store')
  // Every object inherits `constructor`, so a plain property lookup would find it. Only the
  // container's own tokens count.
  expect(() => resolveStore('constructor' as never)).toThrow('constructor is not registered as a store')
})
