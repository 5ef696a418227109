import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'

export const SEARCH_PAGE_LINK = 'search'
/** The number of characters from which a search runs. */
export const SEARCH_BEGIN_THRESHOLD = 3

export const KEY_MARGIN = dip(2)
export const BASE_UNFOCUSED_KEY_SIZE = dip(66)
export const ICON_FOCUSED_SCALE_SIZE = 1.03
export const KEY_FOCUSED_SCALE_SIZE = 1.09

export const SEARCH_GRID_PADDING_TOP = dip(79)
export const SEARCH_GRID_PADDING_BOTTOM = dip(20)
export const SEARCH_GRID_PADDING_HORIZONTAL = dip(50)

/** The search keeps its text and results while one of these routes covers it. */
export const AVOID_SEARCH_RESET_SCREENS: readonly string[] = [
  Screens.SearchScreen,
  Screens.DetailsScreen,
  Screens.PlayerScreen,
  'DetailsStackScreen',
  Screens.ProfileScreen,
]

/** The part of the television screen that has the focus. */
export enum FocusedItems {
  grid = 'grid',
  keyboard = 'keyboard',
}
