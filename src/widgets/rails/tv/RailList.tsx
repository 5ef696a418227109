import { observer } from 'mobx-react-lite'
import { type Ref, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import { useIsFocusedWhile } from '@/navigation/useIsFocusedWhile'
import { calculateItemsFitInScreen } from '@/ui/focusableList/calculateItemsFitInScreen'
import FocusableList from '@/ui/focusableList/FocusableList'
import type { FocusableListHandle, FocusableListProps } from '@/ui/focusableList/FocusableListProps'
import type { Theme } from '@/ui/theme/Theme'
import { PADDING_LEFT, RAIL_CARD_SPACING } from '../model/constants'
import type { RailDimensionsRecord } from '../model/geometry'
import type { RailCard } from '../model/RailCard'
import { RailDimensions } from '../model/RailDimensions'
import type { RailLayout } from '../model/railLayout'
import type { VisibilityHandler } from '../useRailItemVisibilityChange'
import { type RailExtraData, renderItem } from './ListItem'
import { RailTitle } from './RailTitle'
import type { RailFocusManager } from './useRailFocusManager'

/** A rail's place among the focusable views of its screen. */
export interface RailPlacement {
  theme: Theme
  focusableId: FocusableId
  nextFocusUp?: FocusableId | undefined
  nextFocusDown?: FocusableId | undefined
  /** The rail is its screen's default, and Back leads to its first card. */
  requestFocus?: boolean | undefined
  /** Milliseconds that the row takes to slide. */
  translationXDuration?: number | undefined
}

export interface RailListProps extends RailPlacement {
  ref?: Ref<FocusableListHandle> | undefined
  title?: string | undefined
  cards: readonly RailCard[]
  railDimensions: RailDimensionsRecord
  /** Selects the card kind. */
  railType: string | undefined
  railFocusManager: RailFocusManager
  onPress: (index: number) => void
  /** Told when a card is mounted and unmounted. */
  onItemVisibilityChange: VisibilityHandler
  railLayout?: RailLayout | undefined
  withPadding?: boolean | undefined
}

export const useRailList = (props: Omit<RailListProps, 'cards'> & { cardsSize: number }) => {
  const { railDimensions, cardsSize, railLayout, railType, theme, withPadding, onItemVisibilityChange } = props
  const { cardImageDimensions, extraHeight } = railDimensions
  const { width: cardWidth } = cardImageDimensions
  return {
    containerStyles: useMemo(
      () => [styles.list, railLayout?.styleHorizontalList?.style, withPadding && styles.inset],
      [railLayout, withPadding],
    ),
    extraData: useMemo(
      (): RailExtraData => ({
        railType,
        cardWidth,
        theme,
        cardImageDimensions,
        onItemVisibilityChange,
        cardsSize,
      }),
      [railType, cardWidth, theme, cardImageDimensions, onItemVisibilityChange, cardsSize],
    ),
    itemsFitInScreen: calculateItemsFitInScreen(cardWidth),
    onPress: ({ index }: { index: number }) => props.onPress(index),
    isBackHandlerEnabled: useIsFocusedWhile(props.requestFocus ?? false),
    extraHeight,
    cardImageDimensions,
  }
}

interface RailRowProps
  extends Omit<FocusableListProps<RailCard, RailExtraData>, 'isFocused' | 'focusedItemIndex' | 'setFocusedItemIndex'> {
  ref?: Ref<FocusableListHandle> | undefined
  focus: RailFocusManager
}

/** The part of a rail that a move renders again. */
const RailRow = observer(({ focus, ...list }: RailRowProps) => (
  <FocusableList
    {...list}
    focusedItemIndex={focus.focusedItemIndex}
    setFocusedItemIndex={focus.onFocusedItemIndex}
    isFocused={focus.isFocused}
    onFocus={focus.onFocus}
    onBlur={focus.onBlur}
    onLayout={focus.onLayout}
  />
))

/** Every television rail: a title above a sliding row of cards. */
export const RailList = (props: RailListProps) => {
  const { title, cards, theme } = props
  const list = useRailList({ ...props, cardsSize: cards.length })
  return (
    <RailDimensions testID="rail" imageHeight={list.cardImageDimensions.height} extraHeight={list.extraHeight}>
      {title ? <RailTitle theme={theme}>{title}</RailTitle> : null}
      <RailRow
        ref={props.ref}
        focus={props.railFocusManager}
        horizontal
        pagingEnabled
        dropsPassedItems
        disabled={cards.length === 0}
        data={cards}
        renderItem={renderItem}
        extraData={list.extraData}
        style={list.containerStyles}
        itemsFitInScreen={list.itemsFitInScreen}
        estimatedItemSize={list.cardImageDimensions.width}
        spaceBetweenItem={RAIL_CARD_SPACING}
        animationDuration={props.translationXDuration}
        onPress={list.onPress}
        focusableId={props.focusableId}
        nextFocusUp={props.nextFocusUp}
        nextFocusDown={props.nextFocusDown}
        requestFocus={props.requestFocus}
        disableDefaultBackHandler={!list.isBackHandlerEnabled}
      />
    </RailDimensions>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  inset: { marginStart: PADDING_LEFT },
})
