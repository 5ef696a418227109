import { useEffect, useState } from 'react'
import { detailsStore } from '@/details/detailsStore'
import { getLeftDetails, keepLeftDetails } from '@/details/leftDetails'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { focusRegistry } from '@/focus/focusRegistry'
import { useLatest } from '@/hooks/useLatest'
import {
  episodesRailFocusableId,
  generateCardFocusableId,
  SEASON_CARDS_GROUP,
  scheduledRecordingsFocusableId,
} from './episodesFocusables'

interface EpisodePlace {
  seasonIndex: number
  cardIndex: number
}

/** The episode that the viewer left for the player or for other details, until it has the focus again. */
export const getEpisodePlace = (asset = detailsStore.initialAsset): EpisodePlace | undefined =>
  getLeftDetails(asset).episode

export const isFocusAmongEpisodes = (): boolean =>
  focusRegistry.hasHadFocus() &&
  Boolean(focusRegistry.getCurrentFocusedFocusableId()?.group.startsWith(FocusableGroups.detailsRails))

/** Whether the episodes have the focus, or are about to take it back. */
export const isFocusForEpisodes = (): boolean =>
  isFocusAmongEpisodes() ||
  Boolean(getEpisodePlace() && detailsStore.seriesRail?.totalItemsCount) ||
  Boolean(getLeftDetails(detailsStore.initialAsset).isAtScheduled && detailsStore.scheduledRecordingsRail?.items.length)

interface CurrentPlace extends EpisodePlace {
  isRailFocused: boolean
  isSeasonLoaded: boolean
  setCardIndex: (index: number) => void
}

/** Gives the focus back to the episode that the viewer left. While its season loads, the season's card has it. */
export const useReturnToEpisode = (current: CurrentPlace): void => {
  const { seasonIndex, isSeasonLoaded, setCardIndex } = current
  const [asset] = useState(() => detailsStore.initialAsset)
  const latest = useLatest(current)

  useEffect(() => {
    const place = getEpisodePlace(asset)
    if (!place) return
    const returnFocus = () => {
      if (!getEpisodePlace(asset)) return
      const hasMovedOn = seasonIndex !== place.seasonIndex || (focusRegistry.hasHadFocus() && !isFocusAmongEpisodes())
      if (hasMovedOn) keepLeftDetails(asset, { episode: undefined })
      else if (isSeasonLoaded && focusRegistry.focusById(episodesRailFocusableId)) {
        keepLeftDetails(asset, { episode: undefined })
        setCardIndex(place.cardIndex)
      } else if (!focusRegistry.hasHadFocus()) {
        focusRegistry.focusById(generateCardFocusableId(SEASON_CARDS_GROUP, seasonIndex))
      }
    }
    returnFocus()
    return focusRegistry.addFocusEventListener({ focusEventKeyEnum: 'SCREEN_READY', eventHandler: returnFocus })
  }, [asset, seasonIndex, isSeasonLoaded, setCardIndex])

  useEffect(
    () => () => {
      const { isRailFocused, seasonIndex, cardIndex } = latest.current
      if (isRailFocused) keepLeftDetails(asset, { episode: { seasonIndex, cardIndex } })
    },
    [asset, latest],
  )
}

/** The same for the recordings still to come, as a whole. */
export const useReturnToScheduled = (isRailFocused: boolean): void => {
  const [asset] = useState(() => detailsStore.initialAsset)
  const latest = useLatest(isRailFocused)

  useEffect(() => {
    const returnFocus = () => {
      if (!getLeftDetails(asset).isAtScheduled) return
      const hasMovedOn = focusRegistry.hasHadFocus() && !isFocusAmongEpisodes()
      if (hasMovedOn || focusRegistry.focusById(scheduledRecordingsFocusableId))
        keepLeftDetails(asset, { isAtScheduled: false })
    }
    returnFocus()
    return focusRegistry.addFocusEventListener({ focusEventKeyEnum: 'SCREEN_READY', eventHandler: returnFocus })
  }, [asset])

  useEffect(
    () => () => {
      if (latest.current) keepLeftDetails(asset, { isAtScheduled: true })
    },
    [asset, latest],
  )
}
