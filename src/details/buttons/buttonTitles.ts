import { type Ppv, ProgramStateV2, VodAsset } from '@integration'
import { formatPrice } from '@/localization/formatPrice'
import { i18n } from '@/localization/i18n'
import { WATCH_PROGRESS_COMPLETED } from '@/player/position/watchedProgress'
import { getSeasonEpisodeText } from '@/programmes/seasonEpisode'

export const getWatchButtonTitle = (
  progress: number | undefined,
  programState: ProgramStateV2 | undefined,
  asset: unknown,
): string | undefined => {
  if (programState === ProgramStateV2.LIVE) return i18n.t('page.ProgramDetails.watchLive')
  const canResume = progress && progress < WATCH_PROGRESS_COMPLETED
  const action = i18n.t(canResume ? 'page.ProgramDetails.resume' : 'page.ProgramDetails.watch')
  const episode = getSeasonEpisodeText(asset)
  if (!episode) return action
  // Languages order the words differently. An operator without a whole text gets the words one after another.
  const whole = i18n.t(canResume ? 'page.ProgramDetails.resumeEpisode' : 'page.ProgramDetails.watchEpisode', {
    episode,
  })
  return whole || [action, episode].join(' ')
}

export const getWatchButtonIcon = (isLive = false) => (isLive ? 'playLive' : 'play')

/** As long as that, a period is counted in days. */
const LONG_PERIOD_HOURS = 72

/** "for 48 hours", "for 7 days"; nothing for a period that isn't known or is shorter than an hour. A started hour is dropped, so that the text never promises more than the viewer gets. */
export const getRentalPeriodText = (minutes = 0): string => {
  const hours = Math.trunc(minutes / 60)
  if (!hours) return ''
  const isInDays = hours >= LONG_PERIOD_HOURS && hours % 24 === 0
  const inDays = isInDays && i18n.t('page.ProgramDetails.rentForDays', { days: hours / 24 })
  return inDays || (i18n.t('page.ProgramDetails.rentForHours', { hours }) ?? '')
}

/** Empty unless the asset can be rented in exactly one way. */
export const createSingleRentTitle = (asset: unknown): string => {
  if (!(asset instanceof VodAsset) || asset.isPurchased || !asset.isSingleRentAvailable) return ''
  const price = asset.rents[0]?.data.price
  return price
    ? `${i18n.t('page.ProgramDetails.rent') ?? ''}${getSeasonEpisodeText(asset)} ${formatPrice(price)}`.trim()
    : ''
}

export const createMultiRentTitle = ({ data }: Ppv): string =>
  `${formatPrice(data.price)} ${getRentalPeriodText(data.viewLifeCycle)}`.trim()
