import { beforeEach, expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { withDemoViewer } from '../../testing/demoViewer'
import { lookAtViewerData } from './viewerData'

const demo = withDemoViewer()

const passMinutes = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000)

/** What another device does: nobody tells this one. */
const changeElsewhere = () => {
  const { favorites, household } = assertPresence(
    [...demo.service.state.users.values()].find(({ username }) => username === 'alex'),
  )
  favorites.clear()
  household?.recordings.clear()
}
const known = () => [stores.recordRepository.records.size > 0, stores.favoriteRepository.favorites.size > 0]

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] })
})

it('learns at a look what another device has changed, but asks nothing twice in a few minutes', async () => {
  const [recording] = stores.recordRepository.records.values()
  passMinutes(5)
  lookAtViewerData()
  await vi.waitUntil(() => stores.missingLoads.names.length === 0)
  expect(known()).toEqual([true, true])
  // Nothing has changed, so nothing is drawn again.
  expect(stores.recordRepository.records.values().next().value).toBe(recording)

  changeElsewhere()
  const { length } = demo.service.requests
  passMinutes(1)
  lookAtViewerData()
  expect(stores.missingLoads.names).toEqual([])
  expect(demo.service.requests).toHaveLength(length)

  passMinutes(3)
  lookAtViewerData()
  await vi.waitUntil(() => !known().includes(true))
})

it('keeps what it knows when the service fails, and asks again', async () => {
  demo.service.addFault({ action: 'recording/list', code: '4711', times: 1 })
  passMinutes(5)
  lookAtViewerData()
  await vi.waitUntil(() => stores.missingLoads.isMissing('recordings'))
  expect(known()).toEqual([true, true])
  changeElsewhere()
  await stores.missingLoads.retryAll()
  expect(known()[0]).toBe(false)
})
