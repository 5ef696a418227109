import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { toBoolean } from './toBoolean'
import { validateEmail } from './validateEmail'
import { wrapWithTimeoutLimit } from './wrapWithTimeoutLimit'

describe('toBoolean', () => {
  it.each([undefined, null, false, 0, Number.NaN, '', '0', 'false', 'FALSE', [], ['0']])('reads %j as false', value =>
    expect(toBoolean(value)).toBe(false),
  )
  it.each([true, 2, '1', 'no', '00', ' 0', {}, ['0', '0']])('reads %j as true', value =>
    expect(toBoolean(value)).toBe(true),
  )
})

describe('validateEmail', () => {
  it.each([
    'a@b.com',
    'first.last+tag@sub.example.org',
    '"quoted part"@x.example',
    'ann@[10.0.0.1]',
    'a.имя@пример.бел',
    `${'a'.repeat(63)}@b.com`,
  ])('accepts %s', email => expect(validateEmail(email)).toBe(true))

  it.each([
    'a@b.co',
    'no-at-sign.example',
    'ann@domain',
    'имя@пример.бел',
    'a..b@x.example',
    'a@b@c.example',
    'a b@x.example',
    'a\\b@x.example',
    'ann@x.e',
    `${'a'.repeat(64)}@b.com`,
    `a@${'b'.repeat(252)}.com`,
  ])('refuses %s', email => expect(validateEmail(email)).toBe(false))
})

describe('wrapWithTimeoutLimit', () => {
  beforeEach(() => vi.useFakeTimers())
  afterEach(() => vi.useRealTimers())
  const taking = (ms: number) => () => new Promise(resolve => setTimeout(() => resolve('value'), ms))

  it('gives the value of a task within the limit', async () => {
    const result = wrapWithTimeoutLimit(100, taking(50))
    await vi.runAllTimersAsync()
    await expect(result).resolves.toBe('value')
  })

  it.each([
    ['takes longer', taking(200)],
    ['fails', () => Promise.reject(new Error('lost'))],
  ])('fails at the limit when the task %s', async (_, task) => {
    const failed = vi.fn()
    wrapWithTimeoutLimit(100, task).catch(failed)
    await vi.advanceTimersByTimeAsync(99)
    expect(failed).not.toHaveBeenCalled()
    await vi.advanceTimersByTimeAsync(1)
    expect(failed).toHaveBeenCalledWith(undefined)
  })
})
