import { Episode, Program, ProgramStateV2, UIDAPresentationTypeEnum } from '@integration'
import { isSeriesAsset } from '@/programmes/assetPredicates'
import { type DetailsContext, DetailsContexts, DetailsScreenType } from '../DetailsRoute'

export const getDetailsType = (context: DetailsContext | undefined, asset?: unknown): DetailsScreenType | undefined => {
  if (!asset && context !== DetailsContexts.mosaicProgram) return undefined
  if (context === DetailsContexts.allEpisodesButton) return DetailsScreenType.series
  if (asset instanceof Episode) return DetailsScreenType.episode
  const program = asset instanceof Program ? asset : undefined
  // A recording to come stands for itself: its series may have nothing to show yet.
  const isPending = program !== undefined && program.programState !== ProgramStateV2.PAST
  if (
    (isSeriesAsset(asset, context) && !(isPending && context === UIDAPresentationTypeEnum.npvr)) ||
    program?.isGroupedSeries
  )
    return DetailsScreenType.series
  return program?.data.seriesId === undefined ? DetailsScreenType.single : DetailsScreenType.episode
}
