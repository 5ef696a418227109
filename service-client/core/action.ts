import type { ClassFacts } from './layout'
import { c, type Fields, type Initial, type Properties, type Property, type ValueOf, v } from './properties'
import { type ReplyDescription, RevudaFileRequest, RevudaRequest, RevudaUploadRequest } from './RevudaRequest'

type ActionClass<T extends Properties, Request, Extra = unknown> = new (
  initial?: Initial<T> & Extra,
) => Request & Fields<T>

type RequestClass = new (initial?: object | null, reply?: ReplyDescription) => RevudaRequest

const declare = (Base: RequestClass, service: string, action: string, parameters: Properties, reply: Property) => {
  const description = { responseType: reply.type, responseSubType: reply.subType ?? '' }
  const Class = class extends Base {
    constructor(initial?: object | null) {
      super(initial, description)
    }
  }
  ;(Class as ClassFacts).ownProperties = { service: c(service), action: c(action), ...parameters }
  return Class as unknown
}

/**
 * The base class of a service action, with service and action name in the service's spelling:
 * `class AssetGetAction extends action('asset', 'get', { id: s }, o('RevudaAsset')) {}`.
 */
export const action = <const T extends Properties, R extends Property>(
  service: string,
  name: string,
  parameters: T,
  reply: R,
) => declare(RevudaRequest, service, name, parameters, reply) as ActionClass<T, RevudaRequest<ValueOf<R>>>

export const uploadAction = <const T extends Properties, R extends Property>(
  service: string,
  name: string,
  parameters: T,
  reply: R,
) =>
  declare(RevudaUploadRequest, service, name, parameters, reply) as ActionClass<
    T,
    RevudaUploadRequest<ValueOf<R>>,
    { uploadedFileSize?: number }
  >

export const fileAction = <const T extends Properties>(service: string, name: string, parameters: T) =>
  declare(RevudaFileRequest, service, name, parameters, v) as ActionClass<T, RevudaFileRequest<undefined>>
