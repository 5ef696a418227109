/*
 * Draws a mobile rail: an optional title above a RailList whose cards are rendered by their state.
 * Loading, error and show-more cards are chosen here, while loaded ones are left to the caller's
 * renderCard. createRailView supplies that function for a rail with a single card component, and
 * wires its size, theme and press handler.
 */
import type { ComponentType, ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import type { CardData } from '../../Card/CardData'
import { CardPlaceholderError } from '../../Card/mobile/CardPlaceholderError'
import type { CardPropsMobile } from '../../Card/mobile/CardPropsMobile'
import { CardShowMore } from '../../Card/mobile/CardShowMore'
import { CardPlaceholderLoading } from '../../Card/parts/CardPlaceholderLoading'
import { CardUnavailable } from '../../Card/parts/CardUnavailable'
import { PartBoundary } from '../../errors/PartBoundary'
import { PADDING_LEFT } from '../model/constants'
import type { RailDimensionsRecord } from '../model/geometry'
import { CardStateEnum, keyExtractorFromCard, type RailCard } from '../model/RailCard'
import { RailList, type RailListProps } from './RailList'
import { RailTitle } from './RailTitle'

export interface RailViewProps
  extends Pick<RailListProps, 'cards' | 'railLayout' | 'onItemVisibilityChange' | 'vertical' | 'cardSpacing'> {
  title?: string | undefined
  railDimensions: RailDimensionsRecord
  theme: Theme
  onItemClicked: (index: number) => void
  /**
   * Makes the title pressable; it has no effect on a rail without a title.
   */
  onShowMoreClicked?: (() => void) | undefined
}

interface RailGenericProps extends RailViewProps {
  /**
   * Called for loaded cards only, and with the card's data, not the RailCard around it.
   */
  renderCard: (card: CardData, index: number) => ReactElement
  /** Replaces the usual loading card. */
  loadingCard?: ReactElement
}

export const RailGeneric = (props: RailGenericProps) => {
  // Whatever is not taken out here reaches RailList through the spread, so a new prop that is
  // meant for this component alone has to be named in this line.
  const { title, railDimensions, theme, renderCard, loadingCard, onItemClicked, onShowMoreClicked, ...list } = props
  const size = railDimensions.cardImageDimensions

  const renderByState = (card: RailCard, index: number) => {
    // There is no default branch: a new state needs its own case, or the result could be
    // undefined, which the children type of RailList does not accept.
    switch (card.state) {
      case CardStateEnum.loading:
        return loadingCard ?? <CardPlaceholderLoading {...size} />
      case CardStateEnum.error:
        return <CardPlaceholderError {...size} />
      case CardStateEnum.showMore:
        // This card is an entry of the list, so its press reports its index like that of a loaded
        // card. onShowMoreClicked belongs to the title.
        return <CardShowMore cardImageDimensions={size} theme={theme} onPress={() => onItemClicked(index)} />
      case CardStateEnum.loaded:
        // The fallback has the size of the card image, so the neighbouring cards keep their places
        // when it is shown.
        return (
          <PartBoundary of={card} fallback={<CardUnavailable {...size} />}>
            {renderCard(card.data, index)}
          </PartBoundary>
        )
    }
  }

  // An empty title counts as none and draws no title row.
  return (
    <FastView testID="rail" style={styles.rail}>
      {title ? (
        <RailTitle theme={theme} onPress={onShowMoreClicked}>
          {title}
        </RailTitle>
      ) : null}
      <RailList {...list} cardKeyExtractor={keyExtractorFromCard} cardWidth={size.width}>
        {renderByState}
      </RailList>
    </FastView>
  )
}

/** The view of a rail whose loaded cards are of one kind. */
export const createRailView = (Kind: ComponentType<CardPropsMobile>) => (props: RailViewProps) => (
  <RailGeneric
    {...props}
    renderCard={(card, index) => (
      <Kind
        card={card}
        cardImageDimensions={props.railDimensions.cardImageDimensions}
        theme={props.theme}
        onPress={() => props.onItemClicked(index)}
      />
    )}
  />
)

const styles = StyleSheet.create({
  rail: { marginStart: PADDING_LEFT },
})
