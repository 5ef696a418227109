import { generateEPGDays } from '@/guide/days'
import { getEPGStore } from '@/guide/getEPGStore'
import { playerStore } from '@/player/PlayerStore'
import { prefetchLogos } from '../grid/ChannelLogo'

/** Loads what the guide would otherwise wait for when it opens on the playing channel. */
export const prepareFirstPicture = (): void => {
  const page = getEPGStore()
  if (!page?.isReadyTvChannel) return
  const row = page.tvChannels.findIndex(({ linearId }) => linearId === playerStore.currentLinearId)
  prefetchLogos(page.tvChannels, Math.max(row, 0))
  // Creates the date formatters of the days bar, which are cached.
  generateEPGDays(page.maxEpgDateBackward, page.maxEpgDateForward - 1)
}
