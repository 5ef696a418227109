/*
 * Lists what the household is playing at the moment, one entry for each active playback. A
 * playback without a user id is attributed to the caller, and one without an asset is still
 * listed.
 */
import type { ServiceActions } from '../server/ServiceActions'
import { wireList, wireObject } from '../server/wireObject'
import { activePlaybacks } from '../state/streaming'

export const streamingdevice: ServiceActions = {
  list: (_params, { household, user, now }) =>
    wireList('RevudaStreamingDeviceListResponse', activePlaybacks(household, now), undefined, playback =>
      wireObject('RevudaStreamingDevice', {
        udid: playback.udid,
        userId: playback.userId ?? user.id,
        asset:
          playback.asset && wireObject('RevudaSlimAsset', { id: String(playback.asset.id), type: playback.asset.kind }),
      }),
    ),
}
