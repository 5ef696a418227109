/*
 * Chooses what fills a rail's slot. The placeholders and the show-more card depend on the state
 * alone, while a loaded card's component comes from `cardsMap` under the rail's type. The switch
 * narrows `item`, so `item.data` is known to be there in the loaded branch.
 */
import type { Theme } from '@/ui/theme/Theme'
import type { CardImageDimensions } from '../../Card/CardData'
import { CardPlaceholderLoading } from '../../Card/parts/CardPlaceholderLoading'
import { CardPlaceholderError } from '../../Card/tv/CardPlaceholderError'
import { CardShowMore } from '../../Card/tv/CardShowMore'
import { CardStateEnum, type RailCard } from '../model/RailCard'
import { cardsMap } from './cardsMap'

export interface CardSwitchProps {
  item: RailCard
  cardImageDimensions: CardImageDimensions
  /** How many cards the rail has. */
  cardsSize: number
  theme: Theme
  isFocus: boolean
  railType: string | undefined
}

/** Draws a card by its state, and a loaded one by its rail's type. */
export const Card = ({ item, cardImageDimensions, theme, isFocus, railType }: CardSwitchProps) => {
  switch (item.state) {
    case CardStateEnum.loading:
      return <CardPlaceholderLoading {...cardImageDimensions} />
    case CardStateEnum.error:
      return <CardPlaceholderError {...cardImageDimensions} focused={isFocus} />
    case CardStateEnum.showMore:
      return <CardShowMore cardImageDimensions={cardImageDimensions} focused={isFocus} theme={theme} />
    case CardStateEnum.loaded: {
      const Kind = cardsMap.get(railType)
      // A rail type without an entry in the map leaves the slot empty instead of failing the
      // render.
      if (!Kind) return null
      return <Kind card={item.data} cardImageDimensions={cardImageDimensions} focused={isFocus} theme={theme} />
    }
  }
}
