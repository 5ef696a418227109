import { revudaClient } from '../../integration'

/**
 * The client for a request that writes multilingual fields. Build the request right away: the next `revudaClient()`
 * puts the configured language back.
 */
export const allLanguagesClient = () => {
  const client = revudaClient()
  client.appendDefaultRequestOptions({ language: '*' })
  return client
}
