import { runInAction } from 'mobx'
import { beforeEach, expect, it } from 'vitest'
import { CacheStorage } from '../cache/CacheStorage'
import { createMemoryStorage } from '../cache/KeyValueStorage'
import { vordalSetCacheService } from '../cache/localCache'
import { featureEnabler } from '../flags/featureEnabler'
import { DebugMenuStore } from './DebugMenuStore'
import { clearDebugDataStorage, mergeConfigs } from './debugConfiguration'
import { environments } from './environments'

const storage = createMemoryStorage()
const cache = new CacheStorage({ prefix: 'vordal', storage })
beforeEach(() => {
  storage.clear()
  vordalSetCacheService(cache)
})

it('switches edition and stage for the next start, and drops what was cached', async () => {
  cache.setItem('zs', 'x')
  const menu = new DebugMenuStore('com.Revuda.brelovellun.androidtv')
  await menu.switchEnv(2, 0)
  expect(storage.getAllKeys()).toEqual(['vordal_debug-app-config'])

  const dmsSetting = { applicationName: 'x', endpoint: 'x', partnerId: 1, platform: 'android' }
  await mergeConfigs({ dmsSetting })
  const { endpoint, partnerId } = environments.Pelbrook_Stage
  expect(dmsSetting).toEqual({ applicationName: 'com.Revuda.qel.androidtv', endpoint, partnerId, platform: 'android' })

  clearDebugDataStorage(cache)
  await mergeConfigs({ dmsSetting: {} })
  expect(storage.getAllKeys()).toEqual([])
})

it('offers each edition under its name for this kind of device', () => {
  const names = (applicationName: string) => new DebugMenuStore(applicationName).items.map(({ name }) => name)
  expect(names('a.b.mobile')[0]).toBe('com.Revuda.ostrel.mobile')
  expect(names('tv')).toHaveLength(7)
  expect(names('tv')[6]).toBe('com.Revuda.brelotamsa.tv')
})

it.each([
  { customRootID: 5, isForceDebug: true, flag: false, root: 5 },
  { customRootID: 5, isForceDebug: false, flag: true, root: 5 },
  { customRootID: 5, isForceDebug: false, flag: false, root: undefined },
  { customRootID: 0, isForceDebug: true, flag: true, root: undefined },
])(
  'takes $root for the root category with $customRootID, debug $isForceDebug, flag $flag',
  ({ flag, root, ...state }) => {
    Object.assign(DebugMenuStore, state)
    runInAction(() => {
      featureEnabler.variations = new Map([['debug_category_tree', flag]])
    })
    expect(DebugMenuStore.rootCategoryId).toBe(root)
  },
)
