import { catchError, type Observable, of, throwError } from 'rxjs'
import type { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { getJson } from '../../foundation/client/getJson'
import { logFailure } from '../../foundation/client/logFailure'
import { ConnectivityType, FileFormatType } from '../../foundation/dms/vocabulary'

type NetworkMode = Record<string, unknown>

/** What the operator's network says about the device's connection; empty when the request fails. */
export const checkNetworkMode = (address?: string): Observable<NetworkMode> =>
  address
    ? getJson<NetworkMode>(address).pipe(
        logFailure(),
        catchError(() => of({})),
      )
    : throwError(() => new Error("Can't get network mode"))

/** Whether the channel has a multicast file and the device is on a network that delivers it. */
export const isMulticastChannel = async ({ data }: Linear): Promise<boolean> => {
  const { dms } = stores.dmsStore
  if (!dms) return false
  const { multicastEndpoint, multicastIndicationKey } = dms.multicastParams
  const hasMulticastFile = Object.values(dms.filesFormat).some(
    ([fileType, delivery]) => delivery === FileFormatType.multicast && data.mediaFilesTypes.includes(fileType),
  )
  if (!hasMulticastFile || !multicastEndpoint || !multicastIndicationKey) return false
  // An endpoint that stays silent is outside the operator's network.
  const mode = await firstValue(checkNetworkMode(multicastEndpoint)).catch(() => undefined)
  return mode?.[multicastIndicationKey] === ConnectivityType.iptv
}
