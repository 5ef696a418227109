import type { PlainMetas } from '../../foundation/metadata/plainMetadata'

/** The position of a programme or episode in its series. */
export interface EpisodeMetas {
  seriesId?: string
  episodeNumber?: number
  seasonNumber?: number
  episodeName?: string
}

/** Marks a series item without numbering, in season 1. */
const UNNUMBERED_EPISODE = 9999

const toNumber = (meta: PlainMetas[string]) => (meta === undefined || meta === null ? undefined : Number(meta))

export const getEpisodeMetas = (metas: PlainMetas): EpisodeMetas => {
  const seriesId = metas.SeriesID as string | undefined
  const episodeNumber = toNumber(metas.EpisodeNumber)
  const seasonNumber = toNumber(metas.SeasonNumber)
  const isUnnumbered = seriesId && episodeNumber === UNNUMBERED_EPISODE && seasonNumber === 1
  return {
    seriesId,
    episodeNumber: isUnnumbered ? undefined : episodeNumber,
    seasonNumber: isUnnumbered ? undefined : seasonNumber,
    episodeName: metas.EpisodeName as string | undefined,
  }
}
