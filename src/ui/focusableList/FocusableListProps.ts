import type { ReactNode } from 'react'
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'

export interface ListItemInfo<Item, Extra> {
  item: Item
  index: number
  focused: boolean
  extraData: Extra
}

/** Lengths are measured along the list. */
export interface FocusableListProps<Item, Extra = undefined> {
  data: readonly Item[]
  /** Should be a stable function: an item then re-renders only when its own props change. */
  renderItem: (info: ListItemInfo<Item, Extra>) => ReactNode
  extraData?: Extra
  horizontal?: boolean | undefined
  scrollEnabled?: boolean | undefined
  /** Renders only the items up to one screen after the focus. */
  pagingEnabled?: boolean | undefined
  /** Mounts only the items around the screen, so that a long list costs no more than a short one. */
  dropsPassedItems?: boolean | undefined
  /** The focus passes the list by. */
  disabled?: boolean | undefined
  isFocused: boolean
  focusedItemIndex: number
  setFocusedItemIndex: (index: number) => void
  itemsFitInScreen: number
  estimatedItemSize: number
  spaceBetweenItem: number
  /** Keeps the focused item in the second-to-last visible position instead of the first. */
  scrollOnLastVisibleItem?: boolean | undefined
  /** Replaces the list's own scrolling. */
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
  testID?: string | undefined
}

export interface FocusableListHandle {
  scrollTo: (index: number) => void
}
