import { ProviderLinkNotFound, QelError } from '../../foundation/errors/QelError'
import type { AssetFields } from '../assets/assetFields'

/** The link that opens an asset in its provider's application. Throws when the catalogue has none. */
export const getProviderLink = ({ metas }: AssetFields) => {
  if (!metas.Deeplink) throw new QelError(ProviderLinkNotFound)
  return String(metas.Deeplink)
}

/** A promise only after a failure, which waits in the error store. Always await it. */
export type WatchResult = string | undefined | Promise<string | undefined>
