import { useEffect, useState } from 'react'
import type { NormalizedInitialAsset } from '../../../../details/DetailsRoute'
import { detailsStore } from '../../../../details/detailsStore'
import { FocusableGroups } from '../../../../focus/FocusableGroups'
import { focusRegistry } from '../../../../focus/focusRegistry'
import { useLatest } from '../../../../hooks/useLatest'
import { episodesRailFocusableId, generateCardFocusableId, SEASON_CARDS_GROUP } from './episodesFocusables'

interface EpisodePlace {
  seasonIndex: number
  cardIndex: number
}

/**
 * The episodes that viewers left for the player or for other details, until they have the focus again. They belong to
 * the route's asset: details that are opened anew start with their buttons.
 */
const places = new WeakMap<NormalizedInitialAsset, EpisodePlace>()

export const getEpisodePlace = (asset = detailsStore.initialAsset): EpisodePlace | undefined =>
  asset && places.get(asset)

export const isFocusAmongEpisodes = (): boolean =>
  focusRegistry.hasHadFocus() &&
  Boolean(focusRegistry.getCurrentFocusedFocusableId()?.group.startsWith(FocusableGroups.detailsRails))

/** Whether the episodes have the focus, or are about to take it back. */
export const isFocusForEpisodes = (): boolean =>
  isFocusAmongEpisodes() || Boolean(getEpisodePlace() && detailsStore.seriesRail?.totalItemsCount)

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
    if (!asset || !place) return
    const returnFocus = () => {
      if (!places.has(asset)) return
      const hasMovedOn = seasonIndex !== place.seasonIndex || (focusRegistry.hasHadFocus() && !isFocusAmongEpisodes())
      if (hasMovedOn) places.delete(asset)
      else if (isSeasonLoaded && focusRegistry.focusById(episodesRailFocusableId)) {
        places.delete(asset)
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
      if (asset && isRailFocused) places.set(asset, { seasonIndex, cardIndex })
    },
    [asset, latest],
  )
}
