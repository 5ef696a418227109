import { UIDAPresentationTypeEnum } from '@integration'
import { type DetailsContext, DetailsContexts, DetailsScreenType } from '../DetailsRoute'

/** An episode leads to its series, unless the player or the recordings have opened it. */
export const hasEpisodesButton = (type: DetailsScreenType | undefined, context: DetailsContext | undefined): boolean =>
  type === DetailsScreenType.episode &&
  Boolean(context) &&
  context !== DetailsContexts.player &&
  context !== UIDAPresentationTypeEnum.npvr
