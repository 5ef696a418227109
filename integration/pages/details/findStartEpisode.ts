import { getNextEpisodeId } from '../../catalogue/assets/getAssetHistoryNextEpisode'
import type { Entity } from '../../catalogue/entities/Entity'
import { Episode } from '../../catalogue/entities/Episode'
import { Program } from '../../catalogue/entities/Program'
import { Series } from '../../catalogue/entities/Series'
import { MediaType } from '../../foundation/dms/vocabulary'
import { maskSecrets } from '../../foundation/privacy/mask'
import { getShownTime } from '../../foundation/utils/shownTime'
import type { SeriesEpisode } from '../rails/SeriesAdditionalRailStoreV2'
import type { DetailsRequest } from './DetailsRequest'
import { enrichDetailsAsset } from './enrichDetailsAsset'
import { findDetailsAsset } from './findDetailsAsset'
import type { SeriesRails } from './loadSeriesRails'

/** Neither still to come nor gone. */
const isWatchable = (asset: Entity | undefined): asset is SeriesEpisode => {
  if (!(asset instanceof Program)) return asset instanceof Episode
  const now = getShownTime()
  const isGone = now > (asset.catchupExpirationTime ?? Number.POSITIVE_INFINITY) && !asset.isRecorded
  return asset.data.startDate <= now && !isGone
}

const findEpisode = async (
  series: Entity | undefined,
  { episodeId, type, isRecord }: DetailsRequest,
  rails: Promise<SeriesRails>,
) => {
  const pressed = episodeId ? await findDetailsAsset({ id: episodeId, type, isRecord }) : undefined
  if (isWatchable(pressed)) return pressed
  const nextId = series instanceof Series ? await getNextEpisodeId(series.id) : undefined
  const [first] = (await rails).seriesAdditionalRail?.items ?? []
  if (!nextId || nextId === first?.id) return undefined
  const next = await findDetailsAsset({ id: nextId, type: MediaType.Episode })
  return isWatchable(next) ? next : undefined
}

/**
 * The episode that a series offers to play, with its price and bookmark: the one that the viewer has pressed, else the
 * one to go on with. Undefined where it is the first, which the rail loads itself.
 */
export const findStartEpisode = async (...details: Parameters<typeof findEpisode>) => {
  try {
    const episode = await findEpisode(...details)
    await enrichDetailsAsset(episode, { isRecord: details[1].isRecord })
    return episode
  } catch (error) {
    console.warn(maskSecrets(error))
    return undefined
  }
}
