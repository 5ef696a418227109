/*
 * Renders one card slot of a television rail and reports when the slot mounts and unmounts.
 * `renderItem` merges the card's own place with the `extraData` that the rail's cards share, and
 * `ListItem` passes the result through `useListItem` to `Card`. On new props `isSameItem` decides
 * whether the slot is drawn again.
 */
import { UIDAPresentationTypeEnum } from '@integration'
import { memo, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { getSizeStyle } from '@/ui/createStyleCache'
import type { ListItemInfo } from '@/ui/focusableList/FocusableListProps'
import { FastView } from '@/ui/port/FastView'
import { CardUnavailable } from '../../Card/parts/CardUnavailable'
import { CardFocusBorder } from '../../Card/tv/ui/card/CardFocusFrame'
import { PartBoundary } from '../../errors/PartBoundary'
import { RAIL_CARD_SPACING } from '../model/constants'
import {
  CardStateEnum,
  cardCollectionCacheKeyExtractor,
  cardHeroCacheKeyExtractor,
  isSameCard,
  type RailCard,
} from '../model/RailCard'
import type { VisibilityHandler } from '../useRailItemVisibilityChange'
import { Card, type CardSwitchProps } from './Card'

type SharedCardProps = Pick<CardSwitchProps, 'railType' | 'theme' | 'cardImageDimensions' | 'cardsSize'>

/** What all cards of a rail share. */
export interface RailExtraData extends SharedCardProps {
  cardWidth: number
  onItemVisibilityChange: VisibilityHandler
}

interface ListItemProps extends SharedCardProps, Pick<CardSwitchProps, 'item'> {
  index: number
  cardWidth: number
  focused: boolean
  onVisibilityChange: VisibilityHandler
}

export const useListItem = ({ index, focused, cardWidth, onVisibilityChange, ...card }: ListItemProps) => {
  // The cleanup reports the old index as hidden before a new one is reported as visible. A handler
  // with a new identity makes each mounted slot report both again, so it should stay the same
  // between renders.
  useEffect(() => {
    onVisibilityChange(index, true)
    return () => onVisibilityChange(index, false)
  }, [index, onVisibilityChange])

  // The focused slot is raised so that whatever overflows it is drawn above its neighbours.
  return {
    card: { ...card, isFocus: focused },
    style: [styles.slot, focused && styles.raised, getSizeStyle(cardWidth, card.cardImageDimensions.height)],
  }
}

/**
 * In a hero rail the key can also hold the programme's id, so a channel's next programme redraws
 * the card. Where a card has no hero key, both sides are undefined and it is left to `isSameCard`
 * to tell them apart.
 */
const getCacheKey = ({ railType, item, index }: ListItemProps) =>
  (railType === UIDAPresentationTypeEnum.hero ? cardHeroCacheKeyExtractor : cardCollectionCacheKeyExtractor)(
    item,
    index,
  )

/** The key tells most changes apart cheaply; locks, bookmarks and recordings change under the same key. */
const isSameItem = (before: ListItemProps, after: ListItemProps): boolean =>
  before.focused === after.focused &&
  before.index === after.index &&
  before.onVisibilityChange === after.onVisibilityChange &&
  before.cardImageDimensions === after.cardImageDimensions &&
  getCacheKey(before) === getCacheKey(after) &&
  isSameCard(before.item, after.item)

/** A slot in the size of a card's image. The card's texts overflow it, so they never lay out the row. */
export const ListItem = memo((props: ListItemProps) => {
  // `Card` passes no focus to the loading placeholder, so the slot itself adds the focus border in
  // that state.
  const { card, style } = useListItem(props)
  return (
    <FastView testID={props.focused ? 'focusedCard' : 'card'} style={style}>
      <PartBoundary of={card.item} fallback={<CardUnavailable {...card.cardImageDimensions} focused={card.isFocus} />}>
        <Card {...card} />
      </PartBoundary>
      {props.focused && props.item.state === CardStateEnum.loading && <CardFocusBorder />}
    </FastView>
  )
}, isSameItem)

export const renderItem = ({ extraData, ...place }: ListItemInfo<RailCard, RailExtraData>) => {
  // The handler is taken out because `ListItem` expects it under another name.
  const { onItemVisibilityChange, ...shared } = extraData
  return <ListItem {...place} {...shared} onVisibilityChange={onItemVisibilityChange} />
}

const styles = StyleSheet.create({
  slot: { marginEnd: RAIL_CARD_SPACING },
  raised: { zIndex: 1 },
})
