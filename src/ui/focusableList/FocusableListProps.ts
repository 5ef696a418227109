import type { ReactNode } from 'react'
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native'
import type { FocusableId } from '../../focus/focusableId'

export interface ListItemInfo<Item, Extra> {
  item: Item
  index: number
  focused: boolean
  extraData: Extra
}

/** Lengths are measured along the list. */
export interface FocusableListProps<Item, Extra = undefined> {
  data: readonly Item[]
  /** Best a function that stays the same: an item is drawn again only when something of its own changes. */
  renderItem: (info: ListItemInfo<Item, Extra>) => ReactNode
  extraData?: Extra
  horizontal?: boolean | undefined
  scrollEnabled?: boolean | undefined
  /** Draws only the items near the focus. */
  pagingEnabled?: boolean | undefined
  isFocused: boolean
  focusedItemIndex: number
  setFocusedItemIndex: (index: number) => void
  itemsFitInScreen: number
  estimatedItemSize: number
  spaceBetweenItem: number
  /** Keeps the focused item in the last visible place but one, in place of the first. */
  scrollOnLastVisibleItem?: boolean | undefined
  /** Scrolls in place of the list's own slide. */
  scrollTo?: ((index: number) => void) | undefined
  /** Milliseconds. */
  animationDuration?: number | undefined
  /** The list is its screen's default, and Back leads to its first item. */
  requestFocus?: boolean | undefined
  disableDefaultBackHandler?: boolean | undefined
  focusableId: FocusableId
  nextFocusUp?: FocusableId | undefined
  nextFocusDown?: FocusableId | undefined
  nextFocusLeft?: FocusableId | undefined
  nextFocusRight?: FocusableId | undefined
  onFocus?: (() => void) | undefined
  onBlur?: (() => void) | undefined
  onPress?: ((pressed: { index: number; item: Item }) => void) | undefined
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  style?: StyleProp<ViewStyle>
}

export interface FocusableListHandle {
  scrollTo: (index: number) => void
}
