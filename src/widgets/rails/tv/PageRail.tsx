import type { RailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { calculateRailTotalHeight, type RailDimensionsRecord, useDimensions } from '../model/geometry'
import type { RailCard } from '../model/RailCard'
import { RailLayoutComponent, railLayout } from '../model/railLayout'
import { type PressOptions, useOnPress } from '../press/useOnPress'
import { useRailItemVisibilityChange } from '../useRailItemVisibilityChange'
import { RailList, type RailListProps, type RailPlacement } from './RailList'
import { type RailFocusManager, useRailFocusManager } from './useRailFocusManager'
import { type LayoutHandlers, useRailLayout } from './useRailLayout'
import { useRailRCUHandling } from './useRailRCUHandling'

/** What a page gives each of its rail containers. */
export interface PageRailProps extends RailPlacement {
  railStore: RailStoreV2
  layoutHandlers?: LayoutHandlers | undefined
}

/** What a container's companion hook reads. */
export type PageRailSource = Pick<PageRailProps, 'railStore' | 'theme' | 'layoutHandlers' | 'focusableId'>

/** The rail's focus state, with its slot in the page. */
export const usePageSlot = (
  cards: readonly RailCard[],
  dimensions: RailDimensionsRecord,
  layoutHandlers: LayoutHandlers | undefined,
  focusableId?: RailPlacement['focusableId'],
): RailFocusManager => {
  const focusManager = useRailFocusManager({ focusableId })
  const railHeight = calculateRailTotalHeight(dimensions)
  useRailLayout({
    isEmpty: cards.length === 0,
    railHeight,
    layoutHandlers,
    get isFocused() {
      return focusManager.isFocused
    },
  })
  return focusManager
}

interface PageRailOptions extends Pick<PressOptions, 'onItemPressedAction'> {
  extraHeight?: number
}

/** What the rails of a page have in common. */
export const usePageRail = (
  { railStore, theme, layoutHandlers, focusableId }: PageRailSource,
  cards: RailCard[],
  { extraHeight, onItemPressedAction }: PageRailOptions = {},
) => {
  const railDimensions = useDimensions({ railStore, theme, extraHeight })
  return {
    rail: cards,
    railDimensions,
    railFocusManager: usePageSlot(cards, railDimensions, layoutHandlers, focusableId),
    onPress: useOnPress({ cards, railStore, onItemPressedAction }),
    onItemVisibilityChange: useRailItemVisibilityChange(railStore),
  }
}

/** A rail that is inset from the screen's edge, with the gap below it. */
export const InsetRail = (props: RailListProps) => (
  <RailLayoutComponent>
    <RailList {...props} railLayout={railLayout} withPadding />
  </RailLayoutComponent>
)

interface FocusedCardKeysProps {
  rail: RailStoreV2
  cards: readonly RailCard[]
  focus: RailFocusManager
}

const FocusedCardKeys = observer(({ rail, cards, focus }: FocusedCardKeysProps) => {
  useRailRCUHandling({ rail, cards, focusedItemIndex: focus.focusedItemIndex, isFocused: focus.isFocused })
  return null
})

interface PageRailViewProps extends PageRailProps, ReturnType<typeof usePageRail> {
  listRef?: RailListProps['ref']
  /** INFO and play/pause act on the focused card. */
  answersKeys?: boolean
}

export const PageRail = ({ railStore, rail, listRef, answersKeys, ...list }: PageRailViewProps) => (
  <>
    <InsetRail {...list} ref={listRef} title={railStore.name} railType={railStore.subtype} cards={rail} />
    {answersKeys && <FocusedCardKeys rail={railStore} cards={rail} focus={list.railFocusManager} />}
  </>
)
