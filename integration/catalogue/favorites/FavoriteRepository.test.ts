/*
 * Checks what the favourites store shows against what a scripted service holds, after quick,
 * refused, outdated and dropped changes. `script` is handed over once and its entries are replaced
 * during a test, so a refusal takes effect from the next request on. The replies read `storedIds`
 * when they are asked for, which lets a test change the service's list behind the store's back.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { freshStores } from '../../testing/freshStores'
import { holdReply } from '../../testing/holdReply'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'
import { clearFavoriteCache } from '../caches/favoriteCache'

const toFavorite = (assetId: number) => ({ objectType: 'RevudaFavorite', assetId, createDate: 5 })
const shownIds = () => [...stores.favoriteRepository.favorites.keys()]

let script: Script
let storedIds: Set<number>

beforeEach(async () => {
  storedIds = new Set([1])
  // `Set.add` returns the set, which is truthy, so the add reply is the new favourite.
  script = {
    'favorite/list': () => [...storedIds].map(toFavorite),
    'favorite/add': ({ favorite: { assetId } }) => storedIds.add(assetId) && toFavorite(assetId),
    'favorite/delete': ({ id }) => storedIds.delete(id),
  }
  startScriptedService(script)
  freshStores()
  await clearFavoriteCache()
  vi.spyOn(console, 'error').mockImplementation(() => {})
})

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

describe('FavoriteRepository', () => {
  // Channel 2 has three changes in one queue, channel 1 has its own queue. Replaying them gives 1
  // gone and 2 present.
  it('ends as the last of several quick changes says', async () => {
    const { favoriteRepository } = stores
    await favoriteRepository.getFavoritesList()
    const changes = [true, false, true].map(isOn => favoriteRepository.setFavorite(isOn, 2))
    expect(await Promise.all([...changes, favoriteRepository.setFavorite(false, 1)])).toEqual([true, true, true, true])
    expect(shownIds()).toEqual(['2'])
    expect(favoriteRepository.getFavorite(2)).toMatchObject({ assetId: 2, createDate: 5 })
  })

  // The refusal makes the store read the list again. Channel 1 is still in it, so the wish "off"
  // isn't met and the result is false.
  it('changes nothing when the service refuses', async () => {
    await stores.favoriteRepository.getFavoritesList()
    script['favorite/delete'] = refuse()
    expect(await stores.favoriteRepository.setFavorite(false, 1)).toBe(false)
    expect(shownIds()).toEqual(['1'])
  })

  // Same refusal, but the list that is read again is empty: what was wanted is already so, hence
  // true.
  it('counts as done what another device has done before', async () => {
    await stores.favoriteRepository.getFavoritesList()
    storedIds.clear()
    script['favorite/delete'] = refuse()
    expect(await stores.favoriteRepository.setFavorite(false, 1)).toBe(true)
    expect(shownIds()).toEqual([])
  })

  it("doesn't let a late list undo a change", async () => {
    const list = holdReply('favorite/action/list')
    const loaded = stores.favoriteRepository.getFavoritesList()
    await list.isHeld
    await stores.favoriteRepository.setFavorite(true, 2)
    list.release()
    await loaded
    // Channel 1 was never set here, so it can only come from a list, and 2 shows that the held
    // list didn't replace the change.
    expect(shownIds()).toEqual(['1', '2'])
  })

  it('drops what is under way at a sign-out', async () => {
    const { favoriteRepository } = stores
    // Queues an add and then a removal of channel 2.
    const calls = [2, 2].map((id, index) => favoriteRepository.setFavorite(index === 0, id))
    const loaded = favoriteRepository.getFavoritesList()
    favoriteRepository.forgetHousehold()
    await Promise.all([...calls, loaded])
    expect(shownIds()).toEqual([])
    // The removal was still queued: it would have gone out with the next viewer's session.
    expect(storedIds.has(2)).toBe(true)
  })
})
