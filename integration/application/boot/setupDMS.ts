import { firstValue } from '../../foundation/client/firstValue'
import { getDms } from '../../foundation/dms/getDms'
import { qelSetDMS } from '../../foundation/dms/QeLDms'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { insist } from '../../foundation/loads/insist'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { createOfflineDms } from './offlineDms'

/** Loads the operator's configuration and installs it for the service functions. */
export const setupDMS = async ({ isOffline, dmsSetting, udid }: ApplicationParameters) => {
  const load = async () => assertPresence(await firstValue(getDms({ ...dmsSetting, udid })))
  const dms = isOffline ? createOfflineDms() : await insist(load)
  qelSetDMS(dms)
  return dms
}
