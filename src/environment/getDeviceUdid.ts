import { getLauncherMacAddress, isLauncher } from '@/platform/device'
import { deviceIdentity } from '@/platform/identity/identity'
import { localStorage } from '@/platform/localStorage'
import { runState } from '@/stores/runState'

/** The address that an operator's box is known by; the developer tools' choice comes first. Nothing elsewhere. */
export const getBoxMacAddress = async (): Promise<string | undefined> => {
  if (!isLauncher()) return undefined
  return localStorage.getItem('macAddress') || getLauncherMacAddress().catch(() => undefined)
}

/** The device's id at the service. A box whose address can't be read has the one that was derived for it. */
export const getDeviceUdid = async (): Promise<string> =>
  isLauncher() ? ((await getBoxMacAddress()) ?? runState.macAddress) : deviceIdentity.uniqueId
