import { type Entity, Episode, getShownTime, type Program } from '@integration'
import { i18n } from '@/localization/i18n'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { DurationsFormats, formatDuration } from './formatDuration'
import { getMosaicStreamTitles, isProgramMosaic } from './mosaic'
import { getSeasonEpisodeString, getSeasonEpisodeText } from './seasonEpisode'

export const getProgramTitle = ({ data }: Program): string | undefined => {
  if (!data.notFound) return data.title
  return i18n.t(data.endDate < getShownTime() ? 'Program.notFound' : 'Program.notFoundFuture')
}

export const getSeriesTitle = ({ data }: Entity): string | undefined => data.tags?.SeriesName?.[0] ?? data.title

/** "Kestrel Hill S2:E6", which tells an episode from its neighbours. */
export const getProgramName = (program: Program): string =>
  [getProgramTitle(program), getSeasonEpisodeText(program)].filter(Boolean).join(' ')

/** An episode goes by its series, as a programme does. Its own name stands beside its number. */
export const getAssetTitle = (asset: Entity): string | undefined =>
  asset instanceof Episode && asset.data.episodeName ? getSeriesTitle(asset) : asset.data.title

/** "S1:E4 Pilot, 2019, 45m ", with a blank at the end unless it is empty. */
export const getProgramInfo = (program: Program): string => {
  const { metas, duration } = program.data
  const length = duration && `${formatDuration(duration, DurationsFormats.minute)}m`
  const info = [getSeasonEpisodeString(program), metas?.Year, length].filter(Boolean).join(', ')
  return info && `${info} `
}

/** Undefined for an adult programme while it is locked. */
export const getProgramDescription = (program: Program): string | undefined => {
  if (shouldAssetBeLocked(program)) return undefined
  return isProgramMosaic(program) ? getMosaicStreamTitles(program) : program.data.description
}
