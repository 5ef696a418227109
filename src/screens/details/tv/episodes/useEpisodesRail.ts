/*
 * Keeps the picked season, the loaded season and the focused card in step. Focusing a tab sets
 * seasonIndex at once; if its number differs from the store's, an effect waits for the debounce
 * and then lets the store load it. The focus hook is told when the episodes are there. The focused
 * episode goes out through setCurrentAsset, and a press opens it.
 */
import type { Season, SeriesAdditionalRailStoreV2, SeriesEpisode } from '@integration'
import { useCallback, useEffect, useLayoutEffect, useState } from 'react'
import { isPlayableAsset } from '@/programmes/assetPredicates'
import { noop } from '@/utils/noop'
import { getEpisodeAt, openEpisode } from '../../openEpisode'
import { SETUP_SEASON_DEBOUNCE } from '../layout'
import { DetailsScreenFocusedItems, type FocusedRegion } from '../useDetailsScreenFocus'
import { getSeasonIndex } from './episodesFocusables'
import { useEpisodesRailFocus } from './useEpisodesRailFocus'
import type { EpisodesSectionFocusHandlers } from './useEpisodesSectionFocus'
import { getEpisodePlace, useReturnToEpisode } from './useReturnToEpisode'

/** Stands for all episodes of a series that has no seasons. */
export const FAKE_SEASON_NUMBER = '0'

/**
 * A series with 12 episodes and no seasons gives one entry with the number "0" and the count 12,
 * so callers always have a first season.
 */
export const getSeasonsList = ({ seasonsList, totalItemsCount }: SeriesAdditionalRailStoreV2): Season[] =>
  seasonsList.length > 0 ? seasonsList : [{ seasonNumber: FAKE_SEASON_NUMBER, episodesCount: totalItemsCount }]

export interface EpisodesRailProps extends FocusedRegion {
  seriesRail: SeriesAdditionalRailStoreV2
  /** Sets what the play/pause key acts on. */
  setCurrentAsset: (episode: SeriesEpisode) => void
  episodesSectionFocusHandlers: EpisodesSectionFocusHandlers
}

export const useEpisodesRail = (props: EpisodesRailProps) => {
  const { seriesRail, onFocusedItemChange, setCurrentAsset } = props
  const seasonsList = getSeasonsList(seriesRail)
  // A rail restored from the cache may stand on a later season.
  const [seasonIndex, setSeasonIndex] = useState(() => getEpisodePlace()?.seasonIndex ?? getSeasonIndex(seriesRail))
  const currentSeason = seasonsList[seasonIndex]
  // "3" gives 3. The fake "0" and a missing or unreadable number are falsy after parsing, so the
  // store's start season takes their place.
  const wantedNumber = Number.parseInt(currentSeason?.seasonNumber ?? '', 10) || seriesRail.startSeasonNumber
  // Derived on each render, so it turns false once the store has taken on the wanted number, and
  // no flag needs a reset.
  const isSwitchWaiting = wantedNumber !== seriesRail.seasonNumber

  const onRailFocus = useCallback(
    () => onFocusedItemChange(DetailsScreenFocusedItems.episodesRail),
    [onFocusedItemChange],
  )
  // These two are held back for use in this hook. The rest is passed on to the view.
  const { resetFocusedCardIndex, onSeasonReady, ...rail } = useEpisodesRailFocus(
    props.episodesSectionFocusHandlers,
    onRailFocus,
  )
  // The number alone is not enough, as the store may carry it while its list is empty.
  const isSeasonLoaded = !isSwitchWaiting && seriesRail.items.length > 0
  useLayoutEffect(() => onSeasonReady(isSeasonLoaded), [isSeasonLoaded, onSeasonReady])
  useReturnToEpisode({
    seasonIndex,
    cardIndex: rail.focusedCardIndex,
    isRailFocused: props.focusedItem === DetailsScreenFocusedItems.episodesRail,
    isSeasonLoaded,
    setCardIndex: rail.setFocusedCardIndex,
  })

  // The cleanup withdraws a waiting switch: at the next move, on return to the loaded season and when the section goes.
  useEffect(() => {
    if (!isSwitchWaiting) return
    // Passing quickly over seasons 2 and 3 to 4 clears the first two timers, and only 4 is loaded.
    // The card index is reset here and not on the tab's focus, so a withdrawn switch keeps the
    // place in the loaded season.
    const timer = setTimeout(() => {
      resetFocusedCardIndex()
      // A failure leaves the rail empty, and the details screen has cancelled its error.
      seriesRail.setupSeasonNumber(wantedNumber).catch(noop)
    }, SETUP_SEASON_DEBOUNCE)
    return () => clearTimeout(timer)
  }, [isSwitchWaiting, wantedNumber, seriesRail, resetFocusedCardIndex])

  // Undefined once the focus has left the rail. The effect then does nothing, and the asset set
  // last stays.
  const focusedEpisode = rail.isFocused ? getEpisodeAt(seriesRail, rail.focusedCardIndex) : undefined
  useEffect(() => {
    if (focusedEpisode && isPlayableAsset(focusedEpisode, seriesRail.subtype)) setCurrentAsset(focusedEpisode)
  }, [focusedEpisode, seriesRail, setCurrentAsset])

  const onSeasonFocus = useCallback(
    (index: number) => {
      // Focusing the tab of the loaded season again starts no load, because the wanted number then
      // equals the store's.
      setSeasonIndex(index)
      onFocusedItemChange(DetailsScreenFocusedItems.seasons)
    },
    [onFocusedItemChange],
  )

  return {
    ...rail,
    seasonsList,
    currentSeason,
    onSeasonFocus,
    onItemPressed: () => openEpisode(seriesRail, rail.focusedCardIndex),
  }
}
