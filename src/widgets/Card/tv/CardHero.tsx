import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { type CardData, HERO_CHANNEL_AND_PROGRAM, hasPurchaseBadge } from '../CardData'
import { CardBadgePurchase } from '../parts/badges'
import { CardAreaGradient } from '../parts/CardAreaGradient'
import { CardChannelLogo } from '../parts/CardChannelLogo'
import { CardHeroProgress } from '../parts/CardHeroProgress'
import { getHeroTexts } from '../parts/getHeroTexts'
import { Bottom, PreBottom, TopRight } from '../parts/slots'
import { type CardContent, type CardPropsTV, toFrameProps } from './CardPropsTV'
import { Card } from './ui/card/Card'

export const useCardHero = ({ card, focused, theme }: CardContent) => {
  const { title, episode } = getHeroTexts(card)
  const hasProgram = card.type === HERO_CHANNEL_AND_PROGRAM
  const hasLogo = Boolean(card.imageChannelUrl)
  return {
    title: { text: title, props: { theme, icon: card.isMosaic ? ('mosaicIcon' as const) : undefined } },
    subTitle: hasProgram && episode ? { text: episode, props: { theme } } : undefined,
    cardChannelWrapper: focused ? styles.topWrapper : styles.center,
    isTopRight: hasPurchaseBadge(card) && !focused,
    isFavorite: Boolean(card.presentFavoriteIndicator && card.isFavorite),
    bottom: hasProgram,
    top: hasLogo,
    center: hasLogo && !focused,
  }
}

interface HeroMarksProps {
  card: CardData
  isFavorite: boolean
  hasProgram: boolean
}

/** The part over the image that the focus doesn't change. */
const HeroMarks = memo(({ card, isFavorite, hasProgram }: HeroMarksProps) => (
  <>
    {isFavorite && (
      <PreBottom>
        <Icon name="favorite" style={FAVORITE_SIZE} />
      </PreBottom>
    )}
    {hasProgram && (
      <Bottom>
        <CardHeroProgress startDate={card.startDate} endDate={card.endDate} />
      </Bottom>
    )}
  </>
))

/** A channel with its current programme. */
export const CardHero = (props: CardPropsTV) => {
  const { card, theme } = props
  const { title, subTitle, cardChannelWrapper, isTopRight, isFavorite, bottom, top, center } = useCardHero(props)
  return (
    <Card {...toFrameProps(props)} title={title} subTitle={subTitle}>
      <CardAreaGradient theme={theme} top={top} center={center} bottom={bottom} />
      {isTopRight && (
        <TopRight>
          <CardBadgePurchase />
        </TopRight>
      )}
      {card.imageChannelUrl ? (
        <FastView style={cardChannelWrapper}>
          <CardChannelLogo url={card.imageChannelUrl} />
        </FastView>
      ) : null}
      <HeroMarks card={card} isFavorite={isFavorite} hasProgram={bottom} />
    </Card>
  )
}

const FAVORITE_SIZE = { width: dip(20), height: dip(20) }

export const styles = StyleSheet.create({
  topWrapper: { position: 'absolute', top: 0, left: 0, right: 0, padding: dip(20) },
  center: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
