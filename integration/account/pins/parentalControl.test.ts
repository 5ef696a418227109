import { expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { withDemoViewer } from '../../testing/demoViewer'
import { findSection } from '../../testing/findSection'
import { holdReply } from '../../testing/holdReply'
import { signIn } from '../../testing/testApplication'
import { activePinStore } from './activePinStore'
import { ParentalControlStore } from './ParentalControlStore'

const application = withDemoViewer()

it('stores the age threshold, which the PIN store then follows', async () => {
  const section = findSection(ParentalControlStore)
  expect(section.parentalAgeGroups).toEqual(['7', '12', '16', '18'])
  await section.setAgeThresholdValue('12')
  expect(activePinStore().ageThreshold).toBe(12)
  expect(stores.toastStore.list).toMatchObject([{ label: 'setAgeThresholdValue', status: 1 }])
})

it.each([
  { second: 'is stored', limit: 16 },
  { second: 'fails', limit: 12 },
])('has the threshold $limit when the first of two takes long and the second $second', async ({ limit }) => {
  const section = findSection(ParentalControlStore)
  application.service.addFault({ action: 'ottuser/updateDynamicData', delayMs: 300, times: 1 })
  if (limit === 12) application.service.addFault({ action: 'ottuser/updateDynamicData', code: '4711', times: 1 })
  await Promise.all(['12', '16'].map(age => section.setAgeThresholdValue(age)))
  expect(activePinStore().ageThreshold).toBe(limit)
})

it('has the second threshold at once, too, while the recordings give no answer', async () => {
  const section = findSection(ParentalControlStore)
  application.service.addFault({ action: 'householdquota/get', delayMs: 60_000 })
  await Promise.all(['16', '12'].map(age => section.setAgeThresholdValue(age)))
  expect(activePinStore().ageThreshold).toBe(12)
}, 20_000)

it('stores the second threshold at once, too, while the viewer’s record gives no answer', async () => {
  const section = findSection(ParentalControlStore)
  const viewer = holdReply('ottuser/action/get')
  const choices = ['1000', '12'].map(age => section.setAgeThresholdValue(age))
  const isStored = () => application.service.state.users.get('501')?.dynamicData.get('age_threshold') === '12'
  // After twice as long, the application gives the record up.
  await vi.waitUntil(isStored, { timeout: 20_000 })
  viewer.release()
  await Promise.all(choices)
  expect(activePinStore().ageThreshold).toBe(12)
})

it('stores no age threshold for the viewer after', async () => {
  const section = findSection(ParentalControlStore)
  const first = holdReply('updateDynamicData')
  const choices = ['12', '16'].map(age => section.setAgeThresholdValue(age))
  await first.isHeld
  await stores.loginStore.logoutUser(false)
  await signIn('robin')
  first.release()
  await Promise.all(choices)
  const limits = ['501', '502'].map(id => application.service.state.users.get(id)?.dynamicData.get('age_threshold'))
  expect(limits).toEqual(['12', undefined])
})

it('changes a PIN', async () => {
  await activePinStore().updatePurchasePin('5678')
  expect(await activePinStore().validatePurchasePin('4321')).toMatchObject({ state: 'ERROR', code: '5002' })
  expect(await activePinStore().validatePurchasePin('5678')).toEqual({ state: 'OK' })
})
