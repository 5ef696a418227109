import { RevudaClientUtils } from '../../../service-client/core/RevudaClientUtils'
import { currentCallNames, getEnableDebugNetwork } from './debugNetwork'

const createEndpoint = RevudaClientUtils.createEndpoint

// Single and multi requests look the builder up here at every call.
RevudaClientUtils.createEndpoint = (request, options) => {
  const address = createEndpoint(request, options)
  const names = getEnableDebugNetwork() ? currentCallNames() : []
  if (names.length === 0) return address
  return `${address.replace(/\?.*$/s, '')}?${names.map(encodeURIComponent).join('|')}`
}
