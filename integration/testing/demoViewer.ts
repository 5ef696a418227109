import { when } from 'mobx'
import { afterAll, afterEach, beforeAll, beforeEach, vi } from 'vitest'
import type { Fault } from '../../local-service/server/Faults'
import { type LocalService, startLocalService } from '../../local-service/startLocalService'
import { stores } from '../container'
import { assertPresence } from '../foundation/errors/assertPresence'
import { signIn, startTestApplication } from './testApplication'

/** For a test file: each test gets a freshly booted application in which the demo viewer is signed in. */
export const withDemoViewer = () => {
  const { fetch } = globalThis
  let service: LocalService
  beforeAll(async () => {
    service = await startLocalService({ port: 0 })
  })
  beforeEach(async () => {
    service.reset()
    await startTestApplication(service.url)
    await signIn()
    // The recordings load in the background. Starting that load would clear the error entries of a test.
    await when(() => stores.recordRepository.records.size > 0)
  })
  afterEach(() => {
    vi.restoreAllMocks()
    globalThis.fetch = fetch
    stores.appStore.rootStore?.dispose()
  })
  afterAll(() => service.close())

  return {
    get service() {
      return service
    },
    get root() {
      return assertPresence(stores.appStore.rootStore)
    },
    /** Refuses the next call of an action. */
    failOnce: (action: Fault['action']) => service.addFault({ action, code: '4711', times: 1 }),
  }
}
