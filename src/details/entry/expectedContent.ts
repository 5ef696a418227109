import { type Entity, Program, ProgramStateV2 } from '@integration'
import { getWatchedProgress, WATCH_PROGRESS_COMPLETED } from '@/player/position/watchedProgress'
import { isPurchasedAsset } from '@/programmes/assetPredicates'
import { isProgramLiveMosaic, isProgramMosaic } from '@/programmes/mosaic'
import { getProgramState } from '@/programmes/programState'
import { type DetailsContext, DetailsScreenType, type NormalizedInitialAsset } from '../DetailsRoute'
import type { DynamicMetadata } from '../metadata/DetailsMetadata'
import { getProgressData } from '../metadata/normalizeDynamicMetadata'
import { hasEpisodesButton } from './hasEpisodesButton'

/** What will probably arrive with the service's answer. The screen keeps room for it, so that nothing jumps. */
interface ExpectedContent {
  buttonCount: number
  progress?: DynamicMetadata['progress']
}

/** Beside the route, whose parameters are plain data that the service's answer replaces. */
const expectations = new WeakMap<NormalizedInitialAsset, ExpectedContent>()

const countActions = (asset: Entity, type: DetailsScreenType): number => {
  if (type === DetailsScreenType.series || !isPurchasedAsset(asset)) return 1
  if (isProgramMosaic(asset)) return isProgramLiveMosaic(asset) ? 1 : 0
  const progress = getWatchedProgress(asset)
  const program = asset instanceof Program ? asset : undefined
  const actions = [
    !program || getProgramState(program) !== ProgramStateV2.FUTURE,
    Boolean(progress && progress <= WATCH_PROGRESS_COMPLETED),
    program !== undefined,
  ]
  return actions.filter(Boolean).length
}

export const expectContent = (
  initialAsset: NormalizedInitialAsset,
  asset: Entity,
  type: DetailsScreenType,
  context: DetailsContext | undefined,
): void => {
  expectations.set(initialAsset, {
    buttonCount: countActions(asset, type) + (hasEpisodesButton(type, context) ? 1 : 0),
    progress: type === DetailsScreenType.series ? undefined : getProgressData(asset),
  })
}

export const getExpectedContent = (initialAsset: NormalizedInitialAsset | undefined): ExpectedContent =>
  (initialAsset && expectations.get(initialAsset)) ?? { buttonCount: 1 }
