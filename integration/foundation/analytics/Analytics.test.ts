/*
 * Drives the analytics gate from queueing to delivery, on fresh stores for each test. Events pass
 * through the library to the `collector` plugin, whose shared array the assertions read, or to a
 * plugin added to `pluginsMap` for one test. Delivery to a plugin starts synchronously, so
 * collected events can be checked without waiting; only the callbacks need an await.
 */
import { runInAction } from 'mobx'
import { beforeEach, expect, it, vi } from 'vitest'
import { freshStores } from '../../testing/freshStores'
import type { Analytics } from './Analytics'
import { UserLoginEventArgs, UserSearchEventArgs } from './events'
import { collectedEvents, pluginsMap } from './pluginsMap'

const parameters = {
  udid: 'device-1',
  dmsSetting: { partnerId: 3201, platform: 'stb', applicationName: 'tv', clientVersion: '2.17.2' },
  deviceAttributes: { brandId: 338, osName: 'android', firmware: 'f1', osVersion: '14' },
}
const dms = { deviceFamilyId: 5, analytics: { externalKey: '', plugins: [{ collector: {} }] } }

let analytics: Analytics
beforeEach(() => {
  const stores = freshStores()
  runInAction(() => {
    // Differs from the token given to `init`, so a test can tell which of the two an event
    // carries.
    stores.loginStore.zs = 'new token'
  })
  analytics = stores.analytics
  // The array belongs to the module and outlives a test. It is emptied in place, since the
  // collector goes on pushing to this same one.
  collectedEvents.length = 0
})

it('sends what waited in its order, with the base data but without the session token', () => {
  for (const text of ['one', 'two']) analytics.send(new UserSearchEventArgs(text))
  analytics.init(parameters, dms, 'token')
  analytics.send(new UserSearchEventArgs('three'))
  expect(collectedEvents.map(({ searchText }) => searchText)).toEqual(['one', 'two', 'three'])
  expect(collectedEvents[0]).toMatchObject({
    app: 'tv',
    groupId: 3201,
    userId: 0,
    deviceFamily: '5',
    deviceBrand: '338',
    firmware: 'f1',
    osVersion: '14',
    eventType: 'USER_SEARCH',
  })
  expect(collectedEvents[0]).not.toHaveProperty('zs')
  expect(collectedEvents[0]).not.toHaveProperty('externalKey')
})

it('leaves out what the platform has no word for', () => {
  const dmsSetting = { ...parameters.dmsSetting, platform: 'other' }
  analytics.init({ ...parameters, dmsSetting }, dms)
  expect(analytics.baseEventData).not.toHaveProperty('osVersion')
  expect(analytics.baseEventData).not.toHaveProperty('firmware')
})

it("tells the operator's own service who is signed in, and reports how a send went", async () => {
  const send = vi.fn()
  pluginsMap.own = config => ({ isOwnService: config?.own === true, send })
  analytics.init(parameters, { analytics: { plugins: [{ own: { config: { own: true } } }] } }, 'token')
  analytics.updateUser({ userData: { id: '12' } }, { householdId: 7 })
  expect(analytics.hasUser).toBe(true)

  await new Promise<void>(resolve => analytics.send(new UserLoginEventArgs(), resolve))
  // The id '12' has become a number, and the token is the login store's, no longer the one from
  // `init`.
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ userId: 12, hhId: 7, zs: 'new token' }))

  send.mockRejectedValueOnce('lost')
  await expect(new Promise((_, reject) => analytics.send(new UserLoginEventArgs(), undefined, reject))).rejects.toBe(
    'lost',
  )
  delete pluginsMap.own
})

it('fails for a plugin nobody knows, and goes on waiting', () => {
  analytics.send(new UserSearchEventArgs('one'))
  // Plain objects inherit `toString`, so a simple lookup in the map would find a function; only
  // own keys count.
  expect(() => analytics.init(parameters, { analytics: { plugins: [{ toString: {} }] } })).toThrow('toString')
  expect(analytics.isReady).toBe(false)
  expect(analytics.queue).toHaveLength(1)
})

it('forgets the queue at a reset and waits for the next start', () => {
  analytics.init(parameters, dms)
  analytics.reset()
  // 600 events with room for 500: `text 0` to `text 99` drop out, `text 100` to `text 599` stay.
  for (let i = 0; i < 600; i++) analytics.send(new UserSearchEventArgs(`text ${i}`))
  expect(collectedEvents).toEqual([])
  analytics.init(parameters, dms)
  expect(collectedEvents).toHaveLength(500)
  expect(collectedEvents.at(-1)?.searchText).toBe('text 599')
})
