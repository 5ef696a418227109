import type { ServiceActions } from '../server/ServiceActions'
import { wireList, wireObject } from '../server/wireObject'

export const streamingdevice: ServiceActions = {
  list: (_params, { household, user }) =>
    wireList(
      'RevudaStreamingDeviceListResponse',
      [...household.devices.values()].filter(({ isStreaming }) => isStreaming),
      undefined,
      ({ udid }) => wireObject('RevudaStreamingDevice', { udid, userId: user.id }),
    ),
}
