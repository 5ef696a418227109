import { Linear } from '@integration'
import { formatDateTime } from '@/localization/formatDateTime'
import { type PlayerMetas, playerStore } from '@/player/PlayerStore'

const formatSchedule = (start: number, end: number): string =>
  start && end
    ? `${formatDateTime(start, 'dayOfWeek')}, ${formatDateTime(start, 'hoursMinutes')} - ${formatDateTime(end, 'hoursMinutes')}`
    : ''

/** "S2:E5" */
const formatNumbers = (season: PlayerMetas['seasonNumber'], episode: PlayerMetas['episodeNumber']): string =>
  [season && `S${season}`, episode && `E${episode}`].filter(Boolean).join(':')

/** What the headers show. Call it in an observer. */
export const getHeaderTexts = () => {
  const { metas, isMetasLoaded, pendingAsset } = playerStore
  // Answers a channel key at once, before the channel has been looked up.
  if (!isMetasLoaded && pendingAsset instanceof Linear) {
    const { title: channelName, channelNumber } = pendingAsset.data
    return { channelName, channelNumber, title: '', episode: '', schedule: '' }
  }
  const { channelName, channelNumber, title = '', seasonNumber, episodeNumber, episodeTitle } = metas
  return {
    channelName,
    channelNumber,
    title,
    episode: [formatNumbers(seasonNumber, episodeNumber), episodeTitle].filter(Boolean).join(' '),
    schedule: formatSchedule(playerStore.currentProgramStartDate, playerStore.currentProgramEndDate),
  }
}
