import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { buildTestCatalogue } from '../../../local-service/testCatalogue'
import { stores } from '../../container'
import { startTestApplication } from '../../testing/testApplication'

const updateLanguages = vi.fn(async () => {})

class TestLocalizationStore {
  languagesList = [
    { code: 'eng', migrationKey: 'en', playerMigrationKey: 'eng' },
    { code: 'de', migrationKey: 'de', playerMigrationKey: 'ger' },
  ]
  defaultLanguage = 'de'
  checkLoginLanguage() {}
  updateLanguages = updateLanguages
}

let service: LocalService
beforeAll(async () => {
  Object.assign(stores, { localizationStore: new TestLocalizationStore() })
  service = await startLocalService({ port: 0, buildCatalogue: buildTestCatalogue })
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterAll(() => service.close())
beforeEach(() => {
  service.reset()
  updateLanguages.mockClear()
})

const signIn = () => stores.loginStore.userLogin({ form: { username: 'alex', password: 'demo' } })
const reports = () => service.requests.filter(({ action }) => action === 'POST /migration/status/:mac').length

it("brings an earlier box's settings over once, and not before it knows them", async () => {
  const { readStorage } = await startTestApplication(service.url, {
    macLan: '02:00:5E:10:00:09',
    flags: { USER_MIGRATION_CHECK: true },
  })
  const restore = service.addFault({ action: 'GET /migration/settings/:mac', status: 502 })
  await signIn()
  expect(updateLanguages).not.toHaveBeenCalled()
  expect(readStorage()).not.toHaveProperty('STB_MIGRATION_DONE')

  restore()
  await signIn()
  expect(updateLanguages).toHaveBeenCalledExactlyOnceWith('eng', 'eng', 'de')
  expect(stores.userStore.userBitrate).toBe(16)
  expect(readStorage().STB_MIGRATION_DONE).toBe(true)
  // One tells that the box could not sign in by itself, one that it has its settings.
  await vi.waitFor(() => expect(reports()).toBe(2))

  await stores.loginStore.logoutUser()
  await signIn()
  expect(updateLanguages).toHaveBeenCalledOnce()
})
