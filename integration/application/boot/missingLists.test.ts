import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { signIn, startTestApplication } from '../../testing/testApplication'
import { withLocalService } from '../../testing/withLocalService'
import { EpgStore } from '../../viewing/guide/EpgStore'
import { findHeroStores, findPreloadStores } from '../maintenance/findStores'

const service = await withLocalService()

beforeEach(() => {
  for (const level of ['error', 'warn', 'log'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterEach(() => {
  stores.appStore.rootStore?.dispose()
  vi.restoreAllMocks()
})

const getRoot = () => assertPresence(stores.appStore.rootStore)

it.each([
  { action: 'favorite/list', count: () => stores.favoriteRepository.favorites.size },
  { action: 'recording/list', count: () => stores.recordRepository.records.size },
  { action: 'seriesrecording/list', count: () => stores.recordRepository.seriesRecords.size },
])('a start that $action was refused to gets the list later', async ({ action, count }) => {
  const { restart } = await startTestApplication(service.url)
  await signIn()
  const mend = service.addFault({ action, code: '4711' })
  await restart()
  await vi.waitUntil(() => stores.missingLoads.isMissing(action === 'favorite/list' ? 'favourites' : 'recordings'))
  expect(count()).toBe(0)
  mend()
  await stores.missingLoads.retryAll()
  expect(count()).toBeGreaterThan(0)
})

it('gets the channels of the home page and of the zapper after a failure', async () => {
  await startTestApplication(service.url)
  await signIn()
  await vi.waitUntil(() => stores.lastWatchedLinearStore.isReady)
  const mend = service.addFault({ action: 'asset/list', code: '4711' })
  const [hero] = findHeroStores(getRoot())
  await hero?.init()
  void getRoot().zapper?.init({ shouldLoadPrograms: false })
  await vi.waitUntil(() => stores.errorStore.apiError)
  // As the application does where it offers no retry.
  stores.errorStore.clearAllApiError()
  expect(hero?.items).toEqual([])

  mend()
  await vi.waitUntil(async () => {
    await stores.missingLoads.retryAll()
    return getRoot().zapper?.isReadyTvChannel
  })
  expect(hero?.items.length).toBeGreaterThan(5)
})

it('tells nobody that a guide which nobody has opened is refused, and loads it when it opens', async () => {
  await startTestApplication(service.url)
  await signIn()
  const mend = service.addFault({ action: 'asset/list', code: '4711' })
  await stores.appStore.preloadAfterLoad(['epg'])
  const failures = [...(stores.errorStore.apiError?.values() ?? [])]
  expect(failures.map(({ actionName }) => actionName)).not.toContain('EpgStore.init')
  mend()
  const [guide] = findPreloadStores(getRoot().children, ['epg']).filter(store => store instanceof EpgStore)
  await guide?.init()
  expect(guide?.isReadyTvChannel).toBe(true)
})
