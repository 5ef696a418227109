import { RevudaAPIException } from './exceptions'
import { RevudaClientUtils } from './RevudaClientUtils'
import { isRecord, type RevudaRequest, RevudaRequestBase } from './RevudaRequest'
import type { RevudaRequestOptions } from './RevudaRequestOptions'
import { RevudaMultiResponse } from './RevudaResponse'

/** Several requests in one call. A later one may take a value from an earlier one's result (`setDependency`). */
export class RevudaMultiRequest extends RevudaRequestBase {
  readonly requests: RevudaRequest[]

  constructor(...requests: RevudaRequest[]) {
    super()
    this.requests = requests
  }

  buildRequest(defaultOptions?: RevudaRequestOptions | null, clientTag?: string) {
    const body: Record<string, unknown> = { ...defaultOptions?.toRequestObject(), service: 'multirequest' }
    for (const [index, request] of this.requests.entries())
      body[index + 1] = { ...request.getRequestOptions()?.toRequestObject(), ...request.toRequestObject() }
    return { ...body, clientTag: RevudaClientUtils.createClientTag(this, clientTag) }
  }

  handleResponse(reply: unknown) {
    const results = isRecord(reply) ? (reply.result ?? reply) : reply
    if (!Array.isArray(results)) {
      const error = isRecord(results) ? results.error : undefined
      if (isRecord(error)) throw new RevudaAPIException(error.message as string, error.code as string, error.args)
      throw new Error('The reply to a multi request holds no list of results')
    }
    return new RevudaMultiResponse(
      this.requests.map((request, index) => request.handleResponse({ result: results[index] })),
    )
  }
}
