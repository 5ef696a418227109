import { beforeEach, expect, it } from 'vitest'
import { RevudaOTTUser, RevudaStringValue } from '../../../service-client'
import { stores } from '../../container'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { freshStores } from '../../testing/freshStores'
import { startScriptedService } from '../../testing/scriptedService'
import { isPurchaseLocked } from './locks'

beforeEach(() => {
  startScriptedService({})
  freshStores()
})

const DELETED = { display_language: 'en' }
const OPERATORS = { customer_type: '1' }
const ALL = { ...OPERATORS, age_threshold: '12' }

/** The age limit, all settings of the viewer, or none. */
type Settings = string | Record<string, string> | undefined

const load = async (settings: Settings, id = '501') => {
  const values = typeof settings === 'string' ? { age_threshold: settings } : (settings ?? {})
  const dynamicData = Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, new RevudaStringValue({ value })]),
  )
  await stores.userStore.loadUserData(Object.assign(new RevudaOTTUser({ dynamicData }), { id }))
  return stores.parentalPinStoreDepreciated.ageThreshold
}

it.each<{ loads: Settings[]; limit: number | undefined; why: string }>([
  { loads: ['12', 'twelve'], limit: 12, why: 'which stays when a later one can’t be read' },
  { loads: ['12', undefined], limit: 12, why: 'which stays when no settings come' },
  { loads: ['12', undefined, DELETED], limit: 12, why: 'which stays when only a new setting comes after a loss' },
  {
    loads: [ALL, undefined, ALL, OPERATORS],
    limit: undefined,
    why: 'which is deleted once the service knows it again',
  },
  { loads: ['12', DELETED], limit: undefined, why: 'which the operator has deleted' },
  { loads: ['12', DELETED, undefined], limit: undefined, why: 'which stays deleted' },
  { loads: ['12', 'twelve', '1000'], limit: 1000, why: 'which the household has lifted' },
  { loads: ['12', ''], limit: undefined, why: 'which an empty one lifts' },
  { loads: ['twelve'], limit: 0, why: 'which nobody can read, so everything with a rating is locked' },
  { loads: [undefined], limit: undefined, why: 'which there never was' },
])('after $loads the age limit is $limit, $why', async ({ loads, limit }) => {
  for (const age of loads.slice(0, -1)) await load(age)
  // The device remembers it over a restart.
  freshStores()
  expect(await load(loads.at(-1))).toBe(limit)
})

it.each([
  { settings: undefined, limit: 12 },
  { settings: OPERATORS, limit: undefined },
])('is $limit when an earlier release has kept 12 and the service tells $settings', async ({ settings, limit }) => {
  setCacheValue('keptAgeLimit', { userId: '501', age: '12' })
  expect(await load(settings)).toBe(limit)
  expect(await getCacheValue('keptAgeLimit')).toBeNull()
})

it.each([
  { settings: undefined, isLocked: true, why: 'no settings come' },
  { settings: DELETED, isLocked: false, why: 'the operator has deleted it alone' },
])('the purchase PIN counts: $isLocked when $why', async ({ settings, isLocked }) => {
  await load({ pin_for_purchase: 'true', ...DELETED })
  await load(settings)
  expect(isPurchaseLocked()).toBe(isLocked)
})

it('is not handed on to another viewer', async () => {
  await load('12')
  expect(await load(undefined, '502')).toBeUndefined()
})
