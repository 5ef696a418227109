import { afterEach, beforeEach, expect, it, vi } from 'vitest'

const reload = vi.fn()

/** Loads the module anew, for the device that the address chooses. */
const loadRestart = async (address: string) => {
  vi.resetModules()
  vi.stubGlobal('document', {})
  vi.stubGlobal('window', { location: { search: address, reload }, innerWidth: 1280, innerHeight: 720 })
  const { localStorage } = await import('../localStorage')
  localStorage.init()
  return { localStorage, ...(await import('./restartApp')) }
}

beforeEach(() => {
  vi.useFakeTimers({ now: 5000 })
  reload.mockClear()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it.each([
  { address: '?launcher=1', lastRestart: '5000' },
  { address: '', lastRestart: undefined },
])('restarts "$address" after two seconds, whatever the others do before', async ({ address, lastRestart }) => {
  const { localStorage, restartApp, beforeRestart, LAST_RESTART } = await loadRestart(address)
  const told: string[] = []
  beforeRestart(() => {
    throw new Error('no player')
  })
  beforeRestart(initiatedBy => told.push(initiatedBy))

  restartApp()
  expect(told).toEqual(['USER'])
  expect(localStorage.getItem(LAST_RESTART)).toBe(lastRestart)
  await vi.advanceTimersByTimeAsync(1999)
  expect(reload).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(reload).toHaveBeenCalledOnce()
})

it.each([
  { address: '?launcher=1', keys: ['environmentId', 'lastRestart'] },
  { address: '', keys: ['environmentId'] },
])('lets no late write into the storage that "$address" restarts with', async ({ address, keys }) => {
  const { localStorage, restartWithStorage, beforeRestart } = await loadRestart(address)
  localStorage.setItem('zs', 'old')
  beforeRestart(() => localStorage.setItem('position', '12'))
  restartWithStorage({ environmentId: 'first' })
  restartWithStorage({ environmentId: 'second' })
  localStorage.setItem('zs', 'renewed')
  localStorage.removeItem('environmentId')
  localStorage.clear()
  await vi.advanceTimersByTimeAsync(2000)
  expect(reload).toHaveBeenCalled()
  expect([localStorage.getAllKeys(), localStorage.getItem('environmentId')]).toEqual([keys, 'second'])
})
