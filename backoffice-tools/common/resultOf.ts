import { QelError } from '../../integration'
import type { RevudaResponse } from '../../service-client'

/** The result of one call of a multi request. Throws the call's error. */
export const resultOf = <T>(response: RevudaResponse | undefined, type: abstract new () => T): T => {
  if (response?.result instanceof type) return response.result
  throw response?.error ?? new QelError('A call of the multi request has no result')
}
