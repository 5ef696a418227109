import { Episode, Program } from '@integration'
import { i18n } from '@/localization/i18n'

/** "S2:E5". A number that is undefined leaves its part out. */
const formatNumbers = (season: number | undefined, episode: number | undefined): string =>
  [
    typeof season === 'number' && `${i18n.t('page.Program.seasonShort') ?? ''}${season}`,
    typeof episode === 'number' && `${i18n.t('page.Program.episodeShort') ?? ''}${episode}`,
  ]
    .filter(Boolean)
    .join(':')

/** For buttons and details: "S2:E5", where 0 counts as no number. Empty unless it is a programme or an episode. */
export const getSeasonEpisodeText = (asset: unknown): string =>
  asset instanceof Program || asset instanceof Episode
    ? formatNumbers(asset.data.seasonNumber || undefined, asset.data.episodeNumber || undefined)
    : ''

/** For the guide and cards: "S2:E5 Pilot", where 0 is shown. Empty for a card that stands for a whole series. */
export const getSeasonEpisodeString = ({ data }: Program | Episode): string => {
  const { seasonNumber, episodeNumber, episodeName, isGroupedSeries } = data
  if ((!seasonNumber && !episodeName) || isGroupedSeries) return ''
  return `${formatNumbers(seasonNumber, episodeNumber)} ${episodeName ?? ''}`.trim()
}
