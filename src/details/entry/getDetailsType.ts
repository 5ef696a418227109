import { Episode, Program } from '../../../integration'
import { type DetailsContext, DetailsContexts, DetailsScreenType } from '../DetailsRoute'
import { isSeriesAsset } from '../predicates/assetPredicates'

export const getDetailsType = (context: DetailsContext | undefined, asset?: unknown): DetailsScreenType | undefined => {
  if (!asset && context !== DetailsContexts.mosaicProgram) return undefined
  if (context === DetailsContexts.allEpisodesButton) return DetailsScreenType.series
  if (asset instanceof Episode) return DetailsScreenType.episode
  const program = asset instanceof Program ? asset : undefined
  if (isSeriesAsset(asset, context) || program?.isGroupedSeries) return DetailsScreenType.series
  return program?.data.seriesId === undefined ? DetailsScreenType.single : DetailsScreenType.episode
}
