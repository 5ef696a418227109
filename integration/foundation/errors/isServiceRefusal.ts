import { RevudaAPIException } from '../../../service-client/core/exceptions'

/**
 * Whether the service itself said no. A lost connection, a gateway's page and a reply that can't be read tell
 * nothing of the kind: nobody is signed out for them.
 */
export const isServiceRefusal = (error: unknown): error is RevudaAPIException =>
  error instanceof RevudaAPIException && !String(error.code).startsWith('client::')
