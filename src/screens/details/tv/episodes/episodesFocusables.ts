/*
 * Builds the focus ids by which tabs, episodes and recordings name each other as neighbours. The
 * three rails share one group, and the season cards get a group made from their rail's id.
 */
import type { SeriesAdditionalRailStoreV2 } from '@integration'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'

/**
 * The group "rails" and the id "0" give "rails_0".
 */
export const generateCardFocusableGroup = ({ group, id }: FocusableId): string => `${group}_${id}`

export const generateCardFocusableId = (group: string, index: number): FocusableId => ({ group, id: String(index) })

export const seasonsTabFocusableId: FocusableId = { group: FocusableGroups.detailsRails, id: '0' }
export const episodesRailFocusableId: FocusableId = { group: FocusableGroups.detailsRails, id: '1' }
export const scheduledRecordingsFocusableId: FocusableId = { group: FocusableGroups.detailsRails, id: '2' }

export const SEASON_CARDS_GROUP = generateCardFocusableGroup(seasonsTabFocusableId)
export const seasonsTabDefaultFocusableId = generateCardFocusableId(SEASON_CARDS_GROUP, 0)

/**
 * The list holds its numbers as text, so they are converted before comparing. A season that is not
 * found gives -1, which is raised to 0, the first tab.
 */
export const getSeasonIndex = ({ seasonsList, seasonNumber }: SeriesAdditionalRailStoreV2): number =>
  Math.max(
    0,
    seasonsList.findIndex(season => Number(season.seasonNumber) === seasonNumber),
  )

/** The card of the season that the rail shows. */
export const getSeasonFocusableId = (rail: SeriesAdditionalRailStoreV2): FocusableId =>
  generateCardFocusableId(SEASON_CARDS_GROUP, getSeasonIndex(rail))
