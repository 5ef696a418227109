/*
 * Entry point through which actions are sent to the service, singly or as a batch. Both ways first
 * check the client options, then refuse what they cannot send, and then hand the action, the
 * options and the current defaults to an adapter. Refusals arrive as failing streams, while the
 * setters throw at once. Loading the module also registers the catalogue of types, so that replies
 * can be built as their classes.
 */
import { type Observable, throwError } from 'rxjs'
import * as types from '../types'
import { RevudaClientException } from './exceptions'
import type { ClientOptions } from './RevudaClientUtils'
import { RevudaMultiRequest } from './RevudaMultiRequest'
import { RevudaFileRequest, RevudaRequest, RevudaUploadRequest } from './RevudaRequest'
import { type RequestOptions, RevudaRequestOptions } from './RevudaRequestOptions'
import type { RevudaMultiResponse } from './RevudaResponse'
import { setCatalogue } from './registry'
import { MultiRequestAdapter, RequestAdapter } from './transports'

// A reply may contain any type of the catalogue.
setCatalogue(types)

/**
 * The failure is delivered at subscription. It may be a plain string as well as an exception.
 */
const fail = (failure: unknown) => throwError(() => failure)

/**
 * Rejects any falsy argument, but an empty object passes.
 */
const requireArgument = (argument: unknown, name: string, code: string) => {
  if (!argument) throw new RevudaClientException(code, `missing required argument '${name}'`)
}

/** The client of the operator's service. A request uses the options that are current when it is made. */
export class RevudaClient {
  private options?: ClientOptions
  private defaultRequestOptions: RevudaRequestOptions

  constructor(options?: ClientOptions, defaultRequestOptions?: RequestOptions) {
    // Keeps the caller's own record, not a copy, so later changes to that record reach the client.
    this.options = options
    this.defaultRequestOptions = new RevudaRequestOptions(defaultRequestOptions)
  }

  appendOptions(options: ClientOptions) {
    requireArgument(options, 'options', 'client::append_options')
    // Merges into the record already held, which may be the one the caller passed in. Options that
    // are not named stay as they are.
    this.options = Object.assign(this.options ?? {}, options)
  }

  setOptions(options: ClientOptions) {
    requireArgument(options, 'options', 'client::set_options')
    this.options = options
  }

  /** A field set to undefined clears that default. */
  appendDefaultRequestOptions(args: RequestOptions) {
    requireArgument(args, 'args', 'client::append_default_request_options')
    Object.assign(this.defaultRequestOptions, new RevudaRequestOptions(args))
  }

  setDefaultRequestOptions(args: RequestOptions) {
    requireArgument(args, 'args', 'client::set_default_request_options')
    // Puts a new object in place and leaves the old one untouched for calls that were made with
    // it.
    this.defaultRequestOptions = new RevudaRequestOptions(args)
  }

  /** With a format, the reply is returned unparsed. */
  request<R>(action: RevudaRequest<R>): Observable<R>
  request(action: RevudaRequest, format: number | string): Observable<unknown>
  request<R>(action: RevudaRequest<R>, format?: number | string): Observable<R> {
    const invalid = this._validateOptions()
    if (invalid) return fail(invalid)
    const options = this.options as ClientOptions
    // Comes before the checks of the action's type, so a file request can be sent when a format is
    // given. Comparing with undefined lets 0 count as a format.
    if (format !== undefined)
      return new RequestAdapter().transmit(action, options, this.defaultRequestOptions, String(format))
    if (action instanceof RevudaFileRequest) return fail('RevudaFileRequestAdapter is not supported')
    if (action instanceof RevudaUploadRequest) return fail('RevudaUploadRequest is not supported')
    if (action instanceof RevudaRequest)
      return new RequestAdapter().transmit(action, options, this.defaultRequestOptions)
    // Reached by untyped callers that pass something other than a request.
    return fail(new RevudaClientException('client::request_type_error', 'unsupported request type requested'))
  }

  multiRequest(actions: RevudaRequest[] | RevudaMultiRequest): Observable<RevudaMultiResponse> {
    const invalid = this._validateOptions()
    if (invalid) return fail(invalid)
    const batch = Array.isArray(actions) ? new RevudaMultiRequest(...actions) : actions
    if (!(batch instanceof RevudaMultiRequest))
      return fail(
        new RevudaClientException('client::invalid_request', 'Expected argument of type Array or RevudaMultiRequest'),
      )
    // One file request refuses the whole batch, and nothing is sent.
    if (batch.requests.some(request => request instanceof RevudaFileRequest))
      return fail(
        new RevudaClientException(
          'client::invalid_request',
          "multi-request not support requests of type 'RevudaFileRequest', use regular request instead",
        ),
      )
    return new MultiRequestAdapter().transmit(batch, this.options as ClientOptions, this.defaultRequestOptions)
  }

  /**
   * Returns the exception so that callers can deliver it through their stream. Empty texts count
   * as missing, but a tag of blanks passes and is replaced by 'ng-app' when the URL is built.
   */
  _validateOptions(): RevudaClientException | undefined {
    const missing = (what: string) => new RevudaClientException('client::missing_options', what)
    if (!this.options)
      return missing('cannot transmit request, missing client options (did you forgot to provide options manually?)')
    if (!this.options.endpointUrl) return missing("cannot transmit request, missing 'endpointUrl' in client options")
    if (!this.options.clientTag) return missing("cannot transmit request, missing 'clientTag' in client options")
    return undefined
  }
}
