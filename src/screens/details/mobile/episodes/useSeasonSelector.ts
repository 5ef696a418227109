/*
 * Prepares the season picker's data and opens it as a screen of its own. The modal gets the season
 * list as route params, and the chosen index comes back through callbackManager to switchSeason.
 */
import type { SeriesAdditionalRailStoreV2 } from '@integration'
import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { noop } from '@/utils/noop'

export enum SeasonSelectModalCallbackId {
  confirm = 'confirmSeasonSelect',
}

export const useSeasonSelector = (seriesRail: SeriesAdditionalRailStoreV2) => {
  const currentSeason = String(seriesRail.seasonNumber)

  const switchSeason = (index: number) => {
    // An index outside the list changes nothing. A season number that is not numeric becomes 0.
    const season = seriesRail.seasonsList[index]
    // A failure leaves the list empty, and the details screen has cancelled its error.
    if (season) seriesRail.setupSeasonNumber(Math.trunc(Number(season.seasonNumber)) || 0).catch(noop)
  }

  return {
    currentSeason,
    withSeasons: seriesRail.seasonsCount > 0,
    pressable: seriesRail.seasonsCount > 1,
    // The callback is subscribed before the navigation, so it is in place when the modal opens.
    showSwitchSeasonModal: () => {
      callbackManager.subscribe([{ id: SeasonSelectModalCallbackId.confirm, cb: switchSeason }])
      navigationServices.navigate(Screens.SeasonSelectModal, { currentSeason, options: seriesRail.seasonsList })
    },
  }
}
