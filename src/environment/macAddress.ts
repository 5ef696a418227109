import { deviceIdentity } from '@/platform/identity/identity'
import { makeMacAddress } from '@/platform/identity/macAddress'
import { localStorage } from '@/platform/localStorage'
import { runState } from '@/stores/runState'

/** Addresses that the developer tools offer for posing as another device. */
export const devToolsDebugMacAddresses = [
  '02:00:5E:10:00:01',
  '02:00:5E:10:00:02',
  '02:00:5E:10:00:03',
  '02:00:5E:10:00:04',
  '02:00:5E:10:00:05',
  '02:00:5E:10:00:06',
]

export const initMacAddress = (): void => {
  runState.macAddress =
    localStorage.getItem('macAddress') || deviceIdentity.macAddress || makeMacAddress(deviceIdentity.uniqueId)
  runState.migrationFlag = localStorage.getItem('migrationFlag') === 'true'
}
