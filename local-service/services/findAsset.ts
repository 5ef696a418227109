import type { SessionContext } from '../server/ServiceActions'
import type { AssetKind } from '../state/DemoState'
import { toRecordingAsset } from '../state/recordings'
import type { WireAsset } from '../wire'

type FindContext = Pick<SessionContext, 'catalogue' | 'user'>

/** Recordings have ids of their own; all other assets go by their asset id. */
export const findAsset = (kind: AssetKind, id: number, { catalogue, user }: FindContext): WireAsset | undefined => {
  if (kind === 'media') return catalogue.assets.get(id)
  if (kind === 'epg') return catalogue.programme(id)
  const recording = user.household?.recordings.get(id)
  return recording && toRecordingAsset(recording)
}

/** Finds an asset by the `assetReferenceType` and id of an `asset/get` call. */
export const findByReference = (reference: string, id: string, context: FindContext): WireAsset | undefined => {
  switch (reference) {
    case 'epg_internal':
      return findAsset('epg', Number(id), context)
    case 'npvr':
      return findAsset('recording', Number(id), context)
    case 'epg_external': {
      const { catalogue } = context
      for (const channel of catalogue.channels) {
        const found = catalogue.programmes(channel.id).find(({ externalId }) => externalId === id)
        if (found) return found
      }
      return undefined
    }
    default:
      return findAsset('media', Number(id), context)
  }
}
