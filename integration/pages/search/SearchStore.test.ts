import { when } from 'mobx'
import { describe, expect, it, vi } from 'vitest'
import type { Entity } from '../../catalogue/entities/Entity'
import { Episode } from '../../catalogue/entities/Episode'
import { stores } from '../../container'
import { collectedEvents } from '../../foundation/analytics/pluginsMap'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { withDemoViewer } from '../../testing/demoViewer'
import { holdReply } from '../../testing/holdReply'
import { eventually, pendingFailure } from '../../testing/railService'
import { isEntity } from '../rails/RailItem'
import type { SearchStore } from './SearchStore'

const demo = withDemoViewer()

const openSearch = async () => {
  const store = assertPresence(demo.root.search)
  await store.init()
  return store
}
const resultsOf = (store: SearchStore): Entity[] => store.railStore?.items.filter(isEntity) ?? []
const titlesOf = (store: SearchStore) => resultsOf(store).map(({ data }) => data.title)
const searchesSent = () => collectedEvents.flatMap(event => event.searchText ?? [])

describe('SearchStore', () => {
  it('shows recommendations, then the result of the last text typed, then recommendations again', async () => {
    const store = await openSearch()
    expect(store.railStore).toMatchObject({ specialWidgetType: 'recommendations', isRailEmpty: false })

    for (const text of ['the', 'the flo', ' The  Floor Be']) void store.search(text)
    expect([store.isReady, store.railStore, store.searchString]).toEqual([false, undefined, 'The Floor Be'])
    await when(() => store.isReady)
    expect(titlesOf(store)).toContain('The Floor Below')
    await eventually(() => expect(searchesSent()).toEqual(['The Floor Be']))

    void store.search('')
    expect(store.railStore?.specialWidgetType).toBe('recommendations')
  })

  it("finds an actor's films, and the actor in a rail of square portraits", async () => {
    const store = await openSearch()
    await store.search('meridian', true)
    const actor = assertPresence(resultsOf(store).find(({ data }) => data.title === 'Meridian')?.actors[0])
    await store.search(actor, true)
    expect(titlesOf(store)).toContain('Meridian')
    expect(store.castRail?.items.filter(isEntity).map(({ data }) => data.title)).toEqual([actor])
    expect(store.castRail?.itemDefaultWidth).toBe(store.railStore?.railHeight)
  })

  it.each(['MERIDIAN', 'me'])('keeps the result of "meridian" when the text becomes "%s"', async text => {
    const store = await openSearch()
    await store.search('meridian', true)
    const rail = store.railStore
    await store.search(text, true)
    expect(store.railStore).toBe(rail)
    expect(store.searchString).toBe(text)
  })

  it.each([
    { next: 'the floor below', shown: 'search' },
    { next: '', shown: 'recommendations' },
  ])('drops an older search that answers after "$next"', async ({ next, shown }) => {
    const store = await openSearch()
    const held = holdReply('meridian')
    const older = store.search('meridian', true)
    await held.isHeld
    await store.search(next, true)
    const rail = store.railStore
    held.release()
    await older
    expect(store.railStore).toBe(rail)
    expect([rail?.specialWidgetType, store.isSearchFailed]).toEqual([shown, false])
  })

  it('does not put the recommendations over a search that began during init', async () => {
    const store = assertPresence(demo.root.search)
    const held = holdReply('slotNumberEqual')
    const opening = store.init()
    await store.search('meridian', true)
    held.release()
    await opening
    expect([store.isInitiated, store.railStore?.specialWidgetType]).toEqual([true, 'search'])
  })

  it('reports a failed debounced search, and searches the same text again', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {})
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    const store = await openSearch()
    const mend = demo.service.addFault({ action: 'asset/list', code: '4711' })
    void store.search('meridian')
    ;(await pendingFailure()).onCancel()
    await when(() => store.isReady)
    expect(store.isSearchFailed).toBe(true)

    mend()
    await store.search('meridian', true)
    expect(store.isSearchFailed).toBe(false)
    expect(titlesOf(store)).toContain('Meridian')
  })

  it('counts a series once in the history, and forgets the history at sign-out', async () => {
    const store = await openSearch()
    const { detailsStore } = demo.root
    await store.search('the ferry to sandholm', true)
    const seriesId = resultsOf(store).flatMap(({ data }) => ('seriesId' in data && data.seriesId) || [])[0]
    await detailsStore.init({ id: 1, type: 'Episode', seriesId, isDetailsSeries: true })
    const episodes = detailsStore.seriesAdditionalRail?.items.filter(item => item instanceof Episode) ?? []
    for (const episode of episodes.slice(0, 2)) await store.addToSearchHistory(episode)
    expect(store.historyList.map(({ id }) => id)).toEqual([assertPresence(episodes[0]).id])

    await stores.loginStore.logoutUser()
    expect([store.historyList, store.searchString]).toEqual([[], undefined])
  })
})
