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

const enrichProgram = (program: Program, { isRecord, isDetailsSeries }: Context) =>
  Promise.all([
    !program.isPurchased && addSubscriptionPossibilitiesToPlayable(program, program.price),
    addProgramBookmark(program, isRecord),
    isDetailsSeries && !isRecord && program.data.seriesId && addLinearsToCatchupSeries(program),
  ])

const enrichVod = (vod: VodAsset) => {
  const needsOffers = !vod.isProviderAsset && !vod.isPurchased
  const playsElsewhere = vod.isProviderAsset && vod.isAssetPlayOnExternalApp
  return Promise.all([
    !playsElsewhere && addBookmarkToPlayable([vod], RevudaAssetType.media),
    needsOffers && addRentPossibilitiesToPlayable([vod]),
    needsOffers && addSubscriptionPossibilitiesToPlayable(vod, vod.price),
  ])
}

/**
 * Adds price, offers and bookmark to a programme, film or episode.
 * Resolves to true when the service reports another purchase state than the cached one.
 */
export const enrichDetailsAsset = async (asset: Entity | undefined, context: Context) => {
  if (!(asset instanceof Program || asset instanceof VodAsset)) return false
  await addPriceToPurchasedPlayable(asset)
  await (asset instanceof Program ? enrichProgram(asset, context) : enrichVod(asset))
  const isRecording = asset instanceof Program && asset.isProgramRecord
  if (!asset.isPurchased && !isRecording) await addCachedPurchaseToPlayable(asset)
  const hasChanged = Boolean(await checkProductPriceStatus(asset))
  // Its rental has run out: only now are there offers to look up.
  if (hasChanged && asset instanceof VodAsset && !asset.isPurchased) await enrichVod(asset)
  return hasChanged
}
