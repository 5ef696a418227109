import { catchError, map, type Observable, throwError } from 'rxjs'
import { ConfigurationsServeByDeviceAction } from '../../../service-client/actions/configurations'
import { logFailure } from '../client/logFailure'
import { revudaClient } from '../client/revudaClient'
import { withTimeLimit } from '../client/withTimeLimit'
import { QelError } from '../errors/QelError'
import type { ServedConfiguration } from './ServedConfiguration'
import { type DmsRecord, toDmsRecord } from './toDmsRecord'

export interface DmsParameters {
  applicationName: string
  clientVersion: string
  platform: string
  /** A box that can't read its own address has none. */
  udid?: string
  tag?: string
  partnerId: number
}

/** An error comes under "result", the configuration under "params". */
interface ServedDocument {
  params?: ServedConfiguration | null
  result?: { error?: { code?: string; message?: string } }
}

const JSON_FORMAT = 1
const FAILURE = 'DMS loading failed.'

/** A null stands for nothing, and in a list or a map it would fail whoever reads the others. */
const withoutNulls = <T>(value: T): T => {
  if (typeof value !== 'object') return value
  if (Array.isArray(value)) return value.filter(item => item !== null).map(withoutNulls) as T
  const entries = Object.entries(value ?? {}).filter(([, item]) => item !== null)
  return Object.fromEntries(entries.map(([key, item]) => [key, withoutNulls(item)])) as T
}

const readDocument = ({ params, result }: ServedDocument) => {
  if (result?.error?.code) throw new QelError(result.error.message || FAILURE, result.error.code)
  if (!params?.Gateways?.RestGW) throw new QelError('The configuration names no gateway')
  return toDmsRecord(withoutNulls(params))
}

/** Loads the operator's configuration for this device. Whatever goes wrong, it fails with one kind of error, and in time. */
export const getDms = ({
  applicationName,
  clientVersion,
  platform,
  udid,
  tag,
  partnerId,
}: DmsParameters): Observable<DmsRecord> => {
  const action = new ConfigurationsServeByDeviceAction({
    applicationName,
    clientVersion,
    platform,
    udid,
    tag,
    partnerId,
  })
  return withTimeLimit(revudaClient().request(action, JSON_FORMAT)).pipe(
    map(document => readDocument(document as ServedDocument)),
    logFailure(),
    catchError(error =>
      throwError(() => Object.assign(new QelError(FAILURE, error?.code, error?.httpStatus), { cause: error })),
    ),
  )
}
