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

const getSeriesId = (asset: Entity | undefined) => (asset instanceof Series ? asset.id : undefined)

const findEpisode = async (
  { id, episodeId, type, seriesId, isRecord }: DetailsRequest,
  getSeries: () => Promise<Entity | undefined>,
) => {
  const pressed = episodeId ? await findDetailsAsset({ id: episodeId, type, isRecord }) : undefined
  if (isWatchable(pressed)) return pressed
  // Who asks for a series by its own id needn't wait for it.
  const ownId = type === MediaType.Series && !seriesId ? Number(id) : getSeriesId(await getSeries())
  const nextId = ownId && (await getNextEpisodeId(ownId))
  const next = nextId ? await findDetailsAsset({ id: nextId, type: MediaType.Episode }) : undefined
  return isWatchable(next) ? next : undefined
}

/**
 * The episode that a series offers to play: the one that the viewer has pressed, else the one to go on with. Never
 * rejects: without one, the series offers its first.
 */
export const findStartEpisode = (...details: Parameters<typeof findEpisode>): Promise<SeriesEpisode | undefined> =>
  findEpisode(...details).catch(error => {
    console.warn(maskSecrets(error))
    return undefined
  })

/** Adds its price and its bookmark. Undefined where it is the first of the list, which the rail loads itself. */
export const loadStartEpisode = async (
  found: Promise<SeriesEpisode | undefined>,
  { seriesAdditionalRail }: SeriesRails,
  isRecord: boolean | undefined,
) => {
  const episode = await found
  if (!episode || episode.id === seriesAdditionalRail?.items[0]?.id) return undefined
  try {
    await enrichDetailsAsset(episode, { isRecord })
    return episode
  } catch (error) {
    console.warn(maskSecrets(error))
    return undefined
  }
}
