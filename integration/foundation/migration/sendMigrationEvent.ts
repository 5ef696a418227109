import { httpRequest } from '../../../service-client/core/http'
import { firstValue } from '../client/firstValue'
import { qelLogger } from '../client/qelLogger'
import { withTimeLimit } from '../client/withTimeLimit'
import { maskSecrets } from '../privacy/mask'

/** How far a device has come on its way from the operator's earlier set-top-box software. */
export enum MigrateOperation {
  SETTINGS_APPLIED = 'SETTINGS_APPLIED',
  HOMEPAGE = 'HOMEPAGE',
  UNSUCCESSFULL_SILENT_LOGIN = 'UNSUCCESSFULL_SILENT_LOGIN',
  /** The viewer is on the wrong application. */
  ACCESS_BLOCKED = 'ACCESS_BLOCKED',
}

/** The numbers that the migration service knows the operations by. */
export const EventNumber: Record<MigrateOperation, string> = {
  SETTINGS_APPLIED: '5',
  UNSUCCESSFULL_SILENT_LOGIN: '6',
  HOMEPAGE: '7',
  ACCESS_BLOCKED: '0',
}

export interface MigrationParameters {
  isSTBMigrationOperation?: boolean
  stbMigrationUrl?: string
  /** The address of the wired interface, without colons. */
  mac?: string
  /** Only on the first home page after the old settings were applied. */
  firstSTBApplySettings?: boolean
  wrongAppAnalyticsUrl?: string
  /** The user's external id. */
  subscriptionCode?: string
  brand?: string
  family?: string
}

interface Mapping {
  isValidMethod(parameters: MigrationParameters): boolean
  getEndpoint(parameters: MigrationParameters): string
  getData(parameters: MigrationParameters): string
}

const statusEvent = (operation: MigrateOperation): Mapping => ({
  isValidMethod: ({ isSTBMigrationOperation, stbMigrationUrl, mac }) =>
    Boolean(isSTBMigrationOperation && stbMigrationUrl && mac),
  getEndpoint: ({ stbMigrationUrl, mac = '' }) => `${stbMigrationUrl}/status/${encodeURIComponent(mac)}`,
  getData: () => EventNumber[operation],
})

const homepage = statusEvent(MigrateOperation.HOMEPAGE)

export const RequestMapping: Record<MigrateOperation, Mapping> = {
  SETTINGS_APPLIED: statusEvent(MigrateOperation.SETTINGS_APPLIED),
  UNSUCCESSFULL_SILENT_LOGIN: statusEvent(MigrateOperation.UNSUCCESSFULL_SILENT_LOGIN),
  HOMEPAGE: {
    ...homepage,
    isValidMethod: parameters => homepage.isValidMethod(parameters) && parameters.firstSTBApplySettings === true,
  },
  ACCESS_BLOCKED: {
    isValidMethod: ({ wrongAppAnalyticsUrl }) => Boolean(wrongAppAnalyticsUrl),
    getEndpoint: ({ wrongAppAnalyticsUrl, subscriptionCode = '' }) =>
      `${wrongAppAnalyticsUrl}/${encodeURIComponent(subscriptionCode)}`,
    getData: ({ brand, family }) => JSON.stringify({ brand, family }),
  },
}

/** Sends the event once, when it has all it needs. Never fails. */
export const sendMigrationEvent = async (operation: MigrateOperation, parameters: MigrationParameters) => {
  const { isValidMethod, getEndpoint, getData } = RequestMapping[operation]
  if (!isValidMethod(parameters)) return
  const request = {
    url: getEndpoint(parameters),
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: getData(parameters),
  }
  try {
    await firstValue(withTimeLimit(httpRequest(request)))
    qelLogger('event sent', request.url, request)
  } catch (error) {
    console.error(maskSecrets(error))
  }
}
