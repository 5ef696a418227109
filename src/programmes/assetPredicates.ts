import {
  Episode,
  getNow,
  MediaAsset,
  Movie,
  Program,
  ProgramStateV2,
  Series,
  UIDAPresentationTypeEnum,
  VodAsset,
} from '@integration'
import { getProgramState } from './programState'

/** An asset that has a details screen. */
export type ViewableAsset = Program | Episode | Series | Movie

/** A gap in the guide has none. */
export const isViewableAsset = (asset: unknown): asset is ViewableAsset =>
  asset instanceof Program
    ? !asset.data.notFound
    : asset instanceof Episode || asset instanceof Series || asset instanceof Movie

export const isFutureAsset = (asset: unknown): boolean =>
  asset instanceof Program && getProgramState(asset) === ProgramStateV2.FUTURE

/** Whether the asset stands for a whole series in a rail of that subtype. */
export const isSeriesAsset = (asset: unknown, railSubtype?: string): boolean =>
  asset instanceof Series ||
  railSubtype === UIDAPresentationTypeEnum.series_catch_up ||
  (railSubtype === UIDAPresentationTypeEnum.npvr && asset instanceof Program && Boolean(asset.record?.isSeriesRecord))

/** An asset whose purchase state is unknown counts as purchased. */
export const isPurchasedAsset = (asset: unknown): boolean =>
  !(asset instanceof MediaAsset) || (asset.isPurchased ?? true)

/** A film that was loaded before its rental ran out. */
export const isRentalOver = (asset: unknown): boolean =>
  asset instanceof VodAsset && asset.isRented && (asset.price?.endDate ?? Number.POSITIVE_INFINITY) * 1000 < getNow()

/** It is for sale, and the household doesn't have it yet. */
export const isPurchasableAsset = (asset: unknown): boolean =>
  asset instanceof VodAsset && asset.isPurchasable && !asset.isPurchased && !asset.isRented

export const isPlayableAsset = (asset: unknown, railSubtype?: string): boolean =>
  !isFutureAsset(asset) && isPurchasedAsset(asset) && !isSeriesAsset(asset, railSubtype)

export const getAssetSeriesId = (asset: unknown): string | undefined => {
  if (asset instanceof Episode) return asset.seriesId
  const seriesId = asset instanceof Program ? asset.data.metas.SeriesID : undefined
  return typeof seriesId === 'string' ? seriesId : undefined
}
