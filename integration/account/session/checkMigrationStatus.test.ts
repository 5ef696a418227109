import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { buildTestCatalogue } from '../../../local-service/testCatalogue'
import { stores } from '../../container'
import { signIn, startTestApplication } from '../../testing/testApplication'

let service: LocalService
beforeAll(async () => {
  service = await startLocalService({ port: 0, buildCatalogue: buildTestCatalogue })
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterAll(() => service.close())

const reports = () => service.requests.filter(({ action }) => action === 'POST /migration/status/:mac').length

it("brings an earlier box's settings over once, and not before it knows them", async () => {
  const { readStorage } = await startTestApplication(service.url, {
    macLan: '02:00:5E:10:00:09',
    flags: { USER_MIGRATION_CHECK: true },
  })
  const updateLanguages = vi.spyOn(stores.localizationStore, 'updateLanguages')
  const restore = service.addFault({ action: 'GET /migration/settings/:mac', status: 502 })
  await signIn()
  expect(updateLanguages).not.toHaveBeenCalled()
  expect(readStorage()).not.toHaveProperty('STB_MIGRATION_DONE')

  restore()
  await signIn()
  expect(updateLanguages).toHaveBeenCalledExactlyOnceWith('en', 'en', 'en')
  expect(stores.userStore.userBitrate).toBe(16)
  expect(readStorage().STB_MIGRATION_DONE).toBe(true)
  // One tells that the box could not sign in by itself, one that it has its settings.
  await vi.waitFor(() => expect(reports()).toBe(2))

  await stores.loginStore.logoutUser()
  await signIn()
  expect(updateLanguages).toHaveBeenCalledOnce()
})
