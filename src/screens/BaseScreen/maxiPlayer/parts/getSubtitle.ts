import type { PlayerMetas } from '@/player/PlayerStore'

type Episode = { [Field in 'title' | 'episodeTitle' | 'seasonNumber' | 'episodeNumber']?: PlayerMetas[Field] }

/** "S2:E5 Pilot". Under a mosaic's title, the programme of the chosen stream. */
export const getSubtitle = ({ title, episodeTitle = '', seasonNumber, episodeNumber }: Episode, isMosaic: boolean) => {
  if (isMosaic) return title ?? ''
  return seasonNumber && episodeNumber ? `S${seasonNumber}:E${episodeNumber} ${episodeTitle}` : episodeTitle
}
