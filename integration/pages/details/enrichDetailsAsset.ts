import { RevudaAssetType } from '../../../service-client/types/assets'
import type { Entity } from '../../catalogue/entities/Entity'
import { Program } from '../../catalogue/entities/Program'
import { VodAsset } from '../../catalogue/entities/VodAsset'
import { addBookmarkToPlayable, addBookmarkToRecords } from '../../viewing/assembly/bookmarks'
import { addLinearsToCatchupSeries } from '../../viewing/assembly/currentPrograms'
import { addRentPossibilitiesToPlayable, addSubscriptionPossibilitiesToPlayable } from '../../viewing/assembly/offers'
import {
  addCachedPurchaseToPlayable,
  addPriceToPurchasedPlayable,
  checkProductPriceStatus,
} from '../../viewing/assembly/prices'
import type { AssetLookup } from './DetailsRequest'

type Context = Pick<AssetLookup, 'isRecord' | 'isDetailsSeries'>

export const addProgramBookmark = (program: Program, isRecord = false): Promise<unknown> =>
  isRecord || program.isRecorded
    ? addBookmarkToRecords([program])
    : addBookmarkToPlayable([program], RevudaAssetType.epg)

const addBookmark = async (asset: Program | VodAsset, isRecord?: boolean) => {
  if (asset instanceof Program) await addProgramBookmark(asset, isRecord)
  // A partner's application keeps its own places.
  else if (!asset.isProviderAsset || !asset.isAssetPlayOnExternalApp)
    await addBookmarkToPlayable([asset], RevudaAssetType.media)
}

const addPrice = async (asset: Program | VodAsset) => {
  await addPriceToPurchasedPlayable(asset)
  const isRecording = asset instanceof Program && asset.isProgramRecord
  if (!asset.isPurchased && !isRecording) await addCachedPurchaseToPlayable(asset)
}

/** Nothing is offered that the household has already. */
const addOffers = async (asset: Program | VodAsset) => {
  if (asset.isPurchased || (asset instanceof VodAsset && asset.isProviderAsset)) return
  await Promise.all([
    asset instanceof VodAsset && addRentPossibilitiesToPlayable([asset]),
    addSubscriptionPossibilitiesToPlayable(asset, asset.price),
  ])
}

/**
 * Adds price, offers and bookmark to a programme, film or episode.
 * Resolves to true when the service reports another purchase state than the cached one.
 */
export const enrichDetailsAsset = async (asset: Entity | undefined, { isRecord, isDetailsSeries }: Context) => {
  if (!(asset instanceof Program || asset instanceof VodAsset)) return false
  const isCatchupSeries = asset instanceof Program && isDetailsSeries && !isRecord && asset.data.seriesId
  const [hasChanged] = await Promise.all([
    checkProductPriceStatus(asset),
    addPrice(asset).then(() => addOffers(asset)),
    addBookmark(asset, isRecord),
    isCatchupSeries && addLinearsToCatchupSeries(asset),
  ])
  // The cached price was that of a rental that has run out meanwhile.
  if (hasChanged) await addOffers(asset)
  return Boolean(hasChanged)
}
