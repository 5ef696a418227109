import { firstValue } from '../../foundation/client/firstValue'
import { getDms } from '../../foundation/dms/getDms'
import { qelSetDMS } from '../../foundation/dms/QeLDms'
import { assertPresence } from '../../foundation/errors/assertPresence'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { createOfflineDms } from './offlineDms'

/** Loads the operator's configuration and installs it for the service functions. */
export const setupDMS = async ({ isOffline, dmsSetting, udid }: ApplicationParameters) => {
  const dms = isOffline ? createOfflineDms() : assertPresence(await firstValue(getDms({ ...dmsSetting, udid })))
  qelSetDMS(dms)
  return dms
}
