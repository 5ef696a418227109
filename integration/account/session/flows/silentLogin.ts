import { firstValue } from '../../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../../foundation/client/QeLConfig'
import { withTimeLimit } from '../../../foundation/client/withTimeLimit'
import { codeOf } from '../../../foundation/errors/codeOf'
import { isAnswer } from '../../../foundation/errors/isAnswer'
import { insist } from '../../../foundation/loads/insist'
import type { SilentLoginParameters } from '../../../foundation/parameters/ApplicationParameters'
import { maskSecrets } from '../../../foundation/privacy/mask'
import { type LoginRecord, userLoginWithPin } from '../ottUser'
import { buildSilentPin, type SilentLoginSettings } from './silentPin'

/** The session token; undefined when the service knows no device with this PIN. Fails when it hasn't answered. */
const tryPin = async (pin: string, login: LoginRecord) => {
  const reply = await firstValue(withTimeLimit(userLoginWithPin({ ...login, pin })))
  if (!(reply instanceof Error)) return reply?.loginSession?.zs
  if (!isAnswer(codeOf(reply))) throw reply
}

/**
 * Signs the device in without the viewer, by the first of the operator's PIN types that works. False when the service
 * doesn't know the device. Fails when it hasn't said so: then it is worth another try.
 */
export const silentLogin = async (
  login: LoginRecord,
  settings: SilentLoginSettings,
  device: SilentLoginParameters,
): Promise<{ zs: string } | false> => {
  let outage: unknown
  for (const type of settings.pinType ?? []) {
    const pin = buildSilentPin(type, login, settings, device)
    try {
      if (!pin) throw new Error('no pin in silentLogin')
      const zs = await insist(() => tryPin(pin, login)).catch(error => {
        outage = error
        throw error
      })
      if (!zs) throw new Error('No zs obtained in userLoginWithPin')
      qelUpdateConfig({ zs })
      return { zs }
    } catch (error) {
      console.warn('Silent login error', maskSecrets(error))
    }
  }
  if (outage) throw outage
  return false
}
