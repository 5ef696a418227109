import { detailsStore } from '@/details/detailsStore'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { DETAILS_MORE_BUTTON_CREDENTIALS } from '@/focus/knownFocusables'
import { getSeasonFocusableId } from '../tv/episodes/episodesFocusables'

export const generateDetailsButtonFocusableId = (index: number): FocusableId => ({
  group: FocusableGroups.detailsButtons,
  id: String(index),
})

export const getNextFocusLeft = (index: number, ownId: FocusableId): FocusableId =>
  index === 0 ? ownId : generateDetailsButtonFocusableId(index - 1)

export const getNextFocusRight = (index: number, ownId: FocusableId, lastIndex: number): FocusableId =>
  index === lastIndex ? ownId : generateDetailsButtonFocusableId(index + 1)

export const getNextFocusUp = (ownId: FocusableId): FocusableId =>
  detailsStore.isMoreButtonVisible ? DETAILS_MORE_BUTTON_CREDENTIALS : ownId

export const getNextFocusDown = (ownId: FocusableId): FocusableId | undefined => {
  const { seriesRail } = detailsStore.episodesSectionData ?? {}
  if (seriesRail) return getSeasonFocusableId(seriesRail)
  // The platform's search finds a mosaic's list of streams below the buttons.
  return detailsStore.isMosaic ? undefined : ownId
}
