/*
 * Gathers what a rail view needs from its store and its cards: the image dimensions, the
 * visibility handler and the press handlers. The caller converts the store's items to `cards`
 * beforehand; the press options only alter what `onPress` does.
 */
import type { RailStoreV2 } from '@integration'
import { handlePressShowMore } from '@/details/entry/linkCards'
import type { Theme } from '@/ui/theme/Theme'
import { useDimensions } from '../model/geometry'
import type { RailCard } from '../model/RailCard'
import { type PressOptions, useOnPress as useOnCardPress } from '../press/useOnPress'
import { useRailItemVisibilityChange } from '../useRailItemVisibilityChange'

export interface MobileRailProps {
  railStore: RailStoreV2
  theme: Theme
  /** The link of the page that holds the rail. */
  link?: string | undefined
}

/**
 * Without a `showMoreItem`, `onShowMoreClicked` takes that falsy value, so there is no handler to
 * call.
 */
export const useOnPress = (options: PressOptions) => {
  const { railStore } = options
  return {
    onPress: useOnCardPress(options),
    onShowMoreClicked: railStore.showMoreItem && (() => handlePressShowMore(railStore)),
  }
}

/** What the rails of phones and tablets have in common. */
export const useMobileRail = (
  { railStore, theme }: MobileRailProps,
  cards: RailCard[],
  press?: Pick<PressOptions, 'onItemPressedAction' | 'pushToStack'>,
) => ({
  rail: cards,
  railDimensions: useDimensions({ railStore, theme }),
  onItemVisibilityChange: useRailItemVisibilityChange(railStore),
  ...useOnPress({ cards, railStore, ...press }),
})
