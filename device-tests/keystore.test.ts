import { beforeEach, expect, it, jest } from '@jest/globals'
import { device } from './harness/device'
import { disk } from './harness/standIns/disk'
import { keystore } from './harness/standIns/keystore'

/** Loads storage and identity anew, as a start of the application does. */
const start = () => {
  jest.resetModules()
  const errors = jest.spyOn(require('../src/logging/logger').logger, 'error')
  const { storage }: typeof import('../src/platform/storage') = require('../src/platform/storage')
  const { uniqueId } = require('../src/platform/identity/identity').deviceIdentity
  return { storage, uniqueId, errors }
}

beforeEach(() => {
  keystore.reset()
  disk.reset()
})

it('keeps the session and the device id from start to start', () => {
  const first = start()
  first.storage.setItem('zs', 'token')
  const second = start()
  expect([second.storage.getItem('zs'), second.uniqueId]).toEqual(['token', first.uniqueId])
  expect(second.errors).not.toHaveBeenCalled()
})

it('loses the session only once when the key has become unreadable, and reports that', () => {
  start().storage.setItem('zs', 'old')
  keystore.fail('unreadable')
  const second = start()
  expect(second.storage.getItem('zs')).toBeUndefined()
  expect(second.errors).toHaveBeenCalled()
  second.storage.setItem('zs', 'new')
  expect(start().storage.getItem('zs')).toBe('new')
})

it('keeps the device id while the keystore is out of order, and finds the session again afterwards', () => {
  const first = start()
  first.storage.setItem('zs', 'token')
  keystore.fail('dead')
  const second = start()
  expect(second.uniqueId).toBe(first.uniqueId)
  expect(second.errors).toHaveBeenCalled()
  keystore.fail('none')
  expect(start().storage.getItem('zs')).toBe('token')
})

it('keeps one device id on a device whose keystore has never worked', () => {
  keystore.fail('dead')
  const { uniqueId } = start()
  expect(start().uniqueId).toBe(uniqueId)
  keystore.fail('none')
  expect(start().uniqueId).toBe(uniqueId)
})

it('goes on with a full disk, and reports it once', () => {
  start().storage.setItem('zs', 'old')
  const { storage, errors } = start()
  disk.fill()
  for (const name of ['zs', 'other']) storage.setItem(name, 'new')
  expect(['zs', 'other'].map(storage.getItem)).toEqual(['new', 'new'])
  expect(storage.getAllKeys()).toEqual(['zs', 'other'])
  expect(errors).toHaveBeenCalledTimes(1)
  storage.removeItem('zs')
  expect(storage.getItem('zs')).toBeUndefined()
})

if (device.name === 'apple-tv') {
  it('keeps the viewer signed in when the system has emptied the caches, and signed out after a sign-out', () => {
    const login = { zs: 'token', appTokenId: 'id', appTokenHash: 'secret' }
    const startWithoutFile = () => {
      disk.reset()
      start()
      const { localStorage }: typeof import('../src/platform/localStorage') = require('../src/platform/localStorage')
      localStorage.init()
      const { cacheService }: typeof import('../src/platform/cacheService') = require('../src/platform/cacheService')
      return cacheService
    }
    const readLogin = (cache: ReturnType<typeof startWithoutFile>) =>
      Object.fromEntries(Object.keys(login).map(name => [name, cache.getItem(name)]))

    const cache = startWithoutFile()
    for (const [name, value] of Object.entries(login)) cache.setItem(name, value)
    const restored = startWithoutFile()
    expect(readLogin(restored)).toEqual(login)

    for (const name of Object.keys(login)) restored.removeItem(name)
    expect(readLogin(startWithoutFile())).toEqual({ zs: null, appTokenId: null, appTokenHash: null })
  })
}
