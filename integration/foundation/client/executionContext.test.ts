import { afterEach, expect, it, vi } from 'vitest'
import { createPromiseContext } from './executionContext'

const { then } = Promise.prototype

afterEach(() => {
  vi.unstubAllGlobals()
  Object.defineProperty(Promise.prototype, 'then', { value: then, configurable: true, writable: true })
})

it('follows promises and timers where the host has no contexts of its own', async () => {
  vi.stubGlobal('setTimeout', globalThis.setTimeout)
  const context = createPromiseContext()
  const seen: (readonly string[])[] = []
  const note = () => seen.push(context.names())

  const work = context.run('outer', () =>
    Promise.resolve()
      .then(() => context.run('inner', () => Promise.resolve().then(note)))
      .then(() => new Promise(resolve => setTimeout(() => resolve(note())))),
  )
  note()
  await work
  note()
  expect(seen).toEqual([[], ['outer', 'inner'], ['outer'], []])
})
