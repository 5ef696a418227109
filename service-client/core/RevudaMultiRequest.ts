import { toServiceError } from './exceptions'
import { RevudaClientUtils } from './RevudaClientUtils'
import { type RevudaRequest, RevudaRequestBase, unwrapReply } from './RevudaRequest'
import type { RevudaRequestOptions } from './RevudaRequestOptions'
import { RevudaMultiResponse } from './RevudaResponse'
import type { WireRecord } from './wireRecord'

/** Several requests in one call. A later one may take a value from an earlier one's result (`setDependency`). */
export class RevudaMultiRequest extends RevudaRequestBase {
  readonly requests: RevudaRequest[]

  constructor(...requests: RevudaRequest[]) {
    super()
    this.requests = requests
  }

  /** Shared options at the top level; each request, with its service and action, under its 1-based index. */
  buildRequest(defaultOptions?: RevudaRequestOptions | null, clientTag?: string): WireRecord {
    const members = this.requests.map((request, index) => [
      index + 1,
      { ...request.getRequestOptions()?.toRequestObject(), ...request.toRequestObject() },
    ])
    return {
      ...defaultOptions?.toRequestObject(),
      service: 'multirequest',
      ...Object.fromEntries(members),
      clientTag: RevudaClientUtils.createClientTag(this, clientTag),
    }
  }

  handleResponse(reply: unknown) {
    const results = unwrapReply(reply)
    if (!Array.isArray(results))
      throw toServiceError(results) ?? new Error('The reply to a multi request holds no list of results')
    if (results.length < this.requests.length)
      throw new Error(`The reply to a multi request holds ${results.length} of ${this.requests.length} results`)
    return new RevudaMultiResponse(
      this.requests.map((request, index) => request.handleResponse({ result: results[index] })),
    )
  }
}
