/*
 * Drives the shared `logger` under a fixed clock and with a silenced console, then checks both of
 * its outputs: the buffer of entries and the printed lines. The filter lives in the logger's
 * module and is not reset between tests, so each test but the first sets its own.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { type CategoriesFilter, logger } from './logger'

describe('logger', () => {
  const print = vi.spyOn(console, 'log').mockImplementation(() => {})

  beforeEach(() => {
    vi.useFakeTimers({ now: new Date(2026, 0, 2, 9, 5, 7, 42) })
    // `getLogs` returns the live buffer, so cutting its length empties the logger itself.
    logger.getLogs().length = 0
    print.mockClear()
  })
  afterEach(() => {
    vi.useRealTimers()
  })

  // Must stay the first test: it relies on the initial filter, which the later ones replace.
  it('is silent until a filter is set', () => {
    logger.log('early', { category: 'PLAYER' })
    expect(logger.getLogs()).toEqual([])
    expect(print).not.toHaveBeenCalled()
  })

  it.each<{ filter: CategoriesFilter; accepted: string[] }>([
    { filter: { mode: 'all' }, accepted: ['DEV', 'PLAYER', 'LOGIN'] },
    { filter: { mode: 'categories', include: ['PLAYER'] }, accepted: ['PLAYER'] },
    { filter: { mode: 'categories', include: [] }, accepted: [] },
    { filter: { mode: 'none' }, accepted: [] },
  ])('with $filter accepts $accepted', ({ filter, accepted }) => {
    logger.setCategoriesFilter(filter)
    logger.log('without a category')
    logger.log('b', { category: 'PLAYER' })
    logger.log('c', { category: 'LOGIN' })
    expect(logger.getLogs().map(entry => entry.category)).toEqual(accepted)
  })

  it('keeps the last 100 entries', () => {
    logger.setCategoriesFilter({ mode: 'all' })
    for (let entry = 1; entry <= 101; entry++) logger.log(`entry ${entry}`)
    expect(logger.getLogs()).toHaveLength(100)
    // The 101st entry pushes out the oldest, "entry 1".
    expect(logger.getLogs()[0]?.message).toBe('entry 2')
  })

  it('prints time, coloured category and message', () => {
    logger.setCategoriesFilter({ mode: 'all' })
    logger.log('hidden', { category: 'APP_STATE' })
    logger.log('online', { category: 'CONNECTIVITY' })
    // Colours repeat after four categories: APP_STATE has index 3 and gets 46, CONNECTIVITY has
    // index 4 and wraps round to 42.
    expect(print.mock.calls).toEqual([
      ['🕙 09:05:07.042 \u001b[46m\u001b[30m APP_STATE \u001b[0m hidden'],
      ['🕙 09:05:07.042 \u001b[42m\u001b[30m CONNECTIVITY \u001b[0m online'],
    ])
  })

  it('covers secrets', () => {
    logger.setCategoriesFilter({ mode: 'all' })
    logger.log('appStoreConfig {"udid":"a","macLan":"02:00:5E:10:00:01"}')
    expect(logger.getLogs()[0]?.message).not.toContain('02:00:5E')
    expect(print.mock.calls[0]?.[0]).not.toContain('02:00:5E')
  })
})
