import { adoptReply } from './adoptReply'
import { RevudaAPIException, toServiceError } from './exceptions'
import { layoutOf } from './layout'
import { takeReply } from './parseReply'
import { type Kind, Property } from './properties'
import { RevudaClientUtils } from './RevudaClientUtils'
import { RevudaObjectBase } from './RevudaObjectBase'
import { type RequestOptions, RevudaRequestOptions } from './RevudaRequestOptions'
import { RevudaResponse } from './RevudaResponse'
import { type ObjectClass, typesMappingStorage } from './registry'
import { isRecord, type WireRecord } from './wireRecord'

export class RevudaRequestBase extends RevudaObjectBase {
  _networkTag?: string

  /** Suffix of the client tag, up to 10 characters. */
  setNetworkTag(tag: string) {
    if (tag && tag.length <= 10) this._networkTag = tag
    else console.warn(`cannot set network tag longer than 10 characters. ignoring tag '${tag}`)
    return this
  }

  getNetworkTag() {
    return this._networkTag
  }

  getFormatValue() {
    return 1
  }
}

export interface ReplyDescription {
  responseType: Kind
  responseSubType: string
  /** Needed only for a type that isn't registered. */
  responseConstructor?: ObjectClass | null
}
export type ParsedReply<R> = { status: true; response: R } | { status: false; response: RevudaAPIException }

const toResponse = <R>({ status, response }: ParsedReply<R>) =>
  status ? new RevudaResponse<R>(response) : new RevudaResponse<R>(undefined, response)

/** Unwraps the result or the error of a reply, wherever the service nested it. */
export const unwrapReply = (reply: unknown): unknown => {
  if (!isRecord(reply)) return reply
  if ('result' in reply) {
    const { result } = reply
    return isRecord(result) && 'error' in result ? result.error : result
  }
  return 'error' in reply ? reply.error : reply
}

/** By the service's naming. An anonymous session changes nothing for anybody, either. */
const READS = /^(get|list|count|serve|anonymousLogin$)/

/** One call of the service. `R` is the type of its result. */
export class RevudaRequest<R = unknown> extends RevudaRequestBase {
  responseType: Kind
  responseSubType: string
  /** Declared as a method (bivariant), so that an action with any result type fits a list of requests. */
  callback?(response: RevudaResponse<R>): void
  __requestOptions__?: RevudaRequestOptions
  private readonly responseConstructor?: ObjectClass | null

  constructor(initial?: object | null, reply: ReplyDescription = { responseType: 'v', responseSubType: '' }) {
    super(initial)
    this.responseType = reply.responseType
    this.responseSubType = reply.responseSubType
    this.responseConstructor = reply.responseConstructor
  }

  /** It may be sent twice. Anything else is a change, which nobody repeats but the viewer. */
  get _isRead(): boolean {
    return READS.test(layoutOf(this).properties.action?.default ?? '')
  }

  get _service(): string {
    return layoutOf(this).properties.service?.default ?? ''
  }

  get _responseConstructor() {
    return this.responseConstructor ?? typesMappingStorage.get(this.responseSubType)
  }

  setCompletion(callback: (response: RevudaResponse<R>) => void) {
    this.callback = callback
    return this
  }

  setRequestOptions(options: RevudaRequestOptions | RequestOptions) {
    this.__requestOptions__ = options instanceof RevudaRequestOptions ? options : new RevudaRequestOptions(options)
    return this
  }

  getRequestOptions() {
    return this.__requestOptions__
  }

  /** A parameter overrides a request option of the same name, which overrides a default option. */
  buildRequest(defaultOptions?: RevudaRequestOptions | null, clientTag?: string): WireRecord {
    return {
      ...defaultOptions?.toRequestObject(),
      ...this.__requestOptions__?.toRequestObject(),
      ...this.toRequestObject(),
      clientTag: RevudaClientUtils.createClientTag(this, clientTag),
    }
  }

  _unwrapResponse(reply: unknown): unknown {
    return unwrapReply(reply)
  }

  /**
   * A result of false, 0 or an empty string is a failure: callers rely on it. With `isOwn`, the reply's records become
   * the result's objects; without it, the reply stays as it is.
   */
  parseServerResponse(reply: unknown, isOwn = false): ParsedReply<R> {
    try {
      const raw = this._unwrapResponse(reply)
      const refusal = toServiceError(raw)
      if (refusal) return { status: false, response: refusal }
      if (this.responseType === 'v') return { status: true, response: undefined as R }
      const declared = new Property(this.responseType, this.responseSubType)
      const result = raw && (isOwn ? adoptReply(declared, raw) : this._parseResponseProperty('', declared, raw))
      if (result) return { status: true, response: result as R }
      return {
        status: false,
        response: new RevudaAPIException(
          `server response is undefined, expected '${this.responseType} / ${this.responseSubType}'`,
          'client::response_type_error',
        ),
      }
    } catch (error) {
      return {
        status: false,
        response: new RevudaAPIException((error as Error).message, 'client::general_error'),
      }
    }
  }

  handleResponse(reply: unknown, raw = false): RevudaResponse<R> {
    const isOwn = takeReply(reply)
    const outcome = raw ? new RevudaResponse(reply as R) : toResponse(this.parseServerResponse(reply, isOwn))
    try {
      this.callback?.(outcome)
    } catch {
      // A throwing callback doesn't change the outcome of the request.
    }
    return outcome
  }
}

/** A call that carries a file. The client refuses to send it. */
export class RevudaUploadRequest<R = unknown> extends RevudaRequest<R> {
  uploadedFileSize?: number
  private progress?: (loaded: number, total: number) => void

  constructor(initial?: { uploadedFileSize?: number } | null, reply?: ReplyDescription) {
    super(initial, reply)
    this.uploadedFileSize = initial?.uploadedFileSize
  }

  setProgress(callback: (loaded: number, total: number) => void) {
    this.progress = callback
    return this
  }

  _getProgressCallback() {
    return this.progress
  }

  supportChunkUpload() {
    const Response = this._responseConstructor
    return (
      !!Response &&
      new Response().hasMetadataProperty('uploadedFileSize') &&
      ['resume', 'resumeAt', 'finalChunk'].every(name => this.hasMetadataProperty(name))
    )
  }

  getFileInfo() {
    const propertyName = this.fileProperty()
    return propertyName
      ? { propertyName, file: (this as unknown as Record<string, FormData | undefined>)[propertyName] }
      : undefined
  }

  override toRequestObject() {
    const record = super.toRequestObject()
    const propertyName = this.fileProperty()
    if (propertyName) delete record[propertyName]
    return record
  }

  private fileProperty() {
    return Object.entries(this._getMetadata().properties).find(([, { type }]) => type === 'f')?.[0]
  }
}

/** A call whose reply is fetched in raw form. */
export class RevudaFileRequest<R = unknown> extends RevudaRequest<R> {
  override getFormatValue() {
    return 20
  }
}
