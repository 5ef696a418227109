import { fromServerDate, toServerDate } from './dates'
import type { RevudaRequestOptions } from './RevudaRequestOptions'
import type { WireRecord } from './wireRecord'

/** What the URL and the body are built from, for single and multi requests. */
export interface Transmittable {
  getNetworkTag(): string | undefined
  getFormatValue(): number
  buildRequest(defaultOptions?: RevudaRequestOptions | null, clientTag?: string): WireRecord
}

export interface ClientOptions {
  /** The service's base URL, used unchanged. */
  endpointUrl?: string
  clientTag?: string
  avoidClientTag?: boolean
  /** The integration layer keeps its own settings in the same record. */
  [other: string]: unknown
}

export interface EndpointOptions extends ClientOptions {
  service?: string
  action?: string
  format?: number | string
}

const API_VERSION = '5.4.0'

/** Request helpers. Callers look `createEndpoint` up here at every call: the integration layer replaces it. */
export class RevudaClientUtils {
  static createClientTag(request: Pick<Transmittable, 'getNetworkTag'>, clientTag?: string) {
    const tag = clientTag?.trim() || 'ng-app'
    const networkTag = request.getNetworkTag()?.trim()
    return networkTag ? `${tag}_${networkTag}` : tag
  }

  static createEndpoint(request: Transmittable, options: EndpointOptions) {
    const { endpointUrl, service, action, format, avoidClientTag } = options
    const clientTag = RevudaClientUtils.createClientTag(request, options.clientTag)
    const path = `${endpointUrl}/api_v3/service/${service}${action ? `/action/${action}` : ''}`
    const query = `?format=${format || request.getFormatValue()}`
    return path + query + (avoidClientTag ? '' : `&${RevudaClientUtils._buildQuerystring({ clientTag })}`)
  }

  static prepareParameters(
    request: Transmittable,
    clientOptions: ClientOptions,
    defaultOptions?: RevudaRequestOptions | null,
  ): WireRecord {
    return { ...request.buildRequest(defaultOptions, clientOptions.clientTag), apiVersion: API_VERSION }
  }

  static fromServerDate = fromServerDate
  static toServerDate = toServerDate

  /** Mutates the date to the start of its local day; keeps its milliseconds. */
  static getStartDateValue(date?: Date | null) {
    date?.setHours(0, 0, 0)
    return date ?? undefined
  }

  /** Mutates the date to the last second of its local day; keeps its milliseconds. */
  static getEndDateValue(date?: Date | null) {
    date?.setHours(23, 59, 59)
    return date ?? undefined
  }

  static buildUrl(url: string, query?: object) {
    const address = url.trim()
    if (!query) return address
    return `${address}${address.includes('?') ? '&' : '?'}${RevudaClientUtils._buildQuerystring(query)}`
  }

  static _buildQuerystring(record: object, prefix?: string): string {
    return Object.entries(record)
      .map(([name, value]) => {
        const key = prefix ? `${prefix}[${name}]` : name
        return value !== null && typeof value === 'object'
          ? RevudaClientUtils._buildQuerystring(value, key)
          : `${encodeURIComponent(key)}=${encodeURIComponent(value)}`
      })
      .join('&')
  }

  static getHeaders(): Record<string, string> {
    return { Accept: 'application/json', 'Content-Type': 'application/json' }
  }
}
