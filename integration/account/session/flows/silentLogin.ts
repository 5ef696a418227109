import { firstValue } from '../../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../../foundation/client/QeLConfig'
import { withTimeLimit } from '../../../foundation/client/withTimeLimit'
import type { SilentLoginParameters } from '../../../foundation/parameters/ApplicationParameters'
import { maskSecrets } from '../../../foundation/privacy/mask'
import { type LoginRecord, userLoginWithPin } from '../ottUser'
import { buildSilentPin, type SilentLoginSettings } from './silentPin'

const tryPin = async (pin: string, login: LoginRecord) => {
  if (!pin) throw new Error('no pin in silentLogin')
  const reply = await firstValue(withTimeLimit(userLoginWithPin({ ...login, pin })))
  const zs = reply instanceof Error ? undefined : reply?.loginSession?.zs
  if (!zs) throw new Error('No zs obtained in userLoginWithPin')
  return zs
}

/** Signs the device in without the viewer, by the first of the operator's PIN types that works. Never fails. */
export const silentLogin = async (
  login: LoginRecord,
  settings: SilentLoginSettings,
  device: SilentLoginParameters,
): Promise<{ zs: string } | false> => {
  for (const type of settings.pinType ?? []) {
    try {
      const zs = await tryPin(buildSilentPin(type, login, settings, device), login)
      qelUpdateConfig({ zs })
      return { zs }
    } catch (error) {
      console.warn('Silent login error', maskSecrets(error))
    }
  }
  return false
}
