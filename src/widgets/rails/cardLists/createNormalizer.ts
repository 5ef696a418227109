import { type Entity, isEntity, type RailItem } from '@integration'
import { computed, type IComputedValue } from 'mobx'
import type { CardData } from '../../Card/CardData'
import { CardStateEnum, isSameCard, type RailCard, toLoadedCard } from '../model/RailCard'

const LOADING_CARD: RailCard = { state: CardStateEnum.loading }

/**
 * Makes a rail's item-to-card function from its converter. While a list observes them, each card is computed on its
 * own: a price that arrives converts one item again, and the other cards keep their identity.
 */
export const createNormalizer = <Rail extends object>(convert: (item: Entity, rail: Rail) => CardData | undefined) => {
  const cardsByRail = new WeakMap<Rail, WeakMap<Entity, IComputedValue<RailCard>>>()

  const toCard = (item: Entity, rail: Rail) => {
    const data = convert(item, rail)
    return data ? toLoadedCard(data) : LOADING_CARD
  }

  return (item: RailItem, rail: Rail): RailCard => {
    if (!isEntity(item)) return LOADING_CARD
    const cards = cardsByRail.get(rail) ?? new WeakMap<Entity, IComputedValue<RailCard>>()
    const card = cards.get(item) ?? computed(() => toCard(item, rail), { equals: isSameCard })
    cardsByRail.set(rail, cards.set(item, card))
    return card.get()
  }
}
