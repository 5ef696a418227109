import { beforeEach, expect, it } from 'vitest'
import { macAddressFormat, makeMacAddress } from '@/platform/identity/macAddress'
import { localStorage } from '@/platform/localStorage'
import { runState } from '@/stores/runState'
import { initMacAddress } from './macAddress'

beforeEach(() => {
  localStorage.init()
  localStorage.clear()
})

it('keeps a made-up address from start to start, also after the storage was cleared', () => {
  initMacAddress()
  const first = runState.macAddress
  expect(first).toMatch(/^[\dA-F]{2}(:[\dA-F]{2}){5}$/)
  localStorage.clear()
  initMacAddress()
  expect(runState.macAddress).toBe(first)
  expect(makeMacAddress('one')).not.toBe(makeMacAddress('two'))
})

it('prefers what the developer tools stored', () => {
  localStorage.setItem('macAddress', '02:00:5E:10:00:01')
  localStorage.setItem('migrationFlag', 'true')
  initMacAddress()
  expect(runState).toMatchObject({ macAddress: '02:00:5E:10:00:01', migrationFlag: true })
})

it.each(['02:00:5e:10:00:01', '02-00-5E-10-00-01', '02005e100001', '0200.5e10.0001'])('writes %s one way', written => {
  expect(macAddressFormat(written)).toBe('02:00:5E:10:00:01')
})
