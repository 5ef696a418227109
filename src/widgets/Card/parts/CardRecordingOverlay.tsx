import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ProgressBar } from '@/ui/ProgressBar'
import { FastView } from '@/ui/port/FastView'
import type { CardKindProps } from '../CardData'
import { tvOrMobile } from '../constants'
import { CardBadgeExpiresIn, CardBadgeNewEpisode } from './badges'
import { CardAreaGradient } from './CardAreaGradient'
import { CardEpisodesCount } from './CardEpisodesCount'
import { CardImageOverlayFuture } from './CardImageOverlayFuture'
import { Bottom, BottomAbove, BottomAboveRight, Center, TopLeft, TopRight } from './slots'

interface CardRecordingOverlayProps extends Pick<CardKindProps, 'card' | 'theme'> {
  /** Shades the lower half. */
  bottom: boolean
  rating?: ReactNode
  /** The focus border lies over the image's edges. */
  framed?: boolean | undefined
}

/** What a recording's card shows over its image, on every device. */
export const CardRecordingOverlay = ({ card, theme, bottom, rating, framed }: CardRecordingOverlayProps) => {
  if (card.locked) return <Center>{card.lockImage}</Center>
  const { isSeriesRecord, expiresIn, watchedPercentage, totalRecordedEpisodes } = card
  const futureLabel = card.airTime?.futureLabel
  const hasProgress = watchedPercentage !== undefined
  return (
    <>
      <CardAreaGradient theme={theme} bottom={bottom} center={Boolean(futureLabel)} />
      {isSeriesRecord && card.isNewEpisode && (
        <TopLeft framed={framed}>
          <CardBadgeNewEpisode theme={theme} roundedBorder="right" />
        </TopLeft>
      )}
      {expiresIn !== undefined && (
        <TopRight framed={framed}>
          <CardBadgeExpiresIn theme={theme} expiresIn={expiresIn} roundedBorder="left" />
        </TopRight>
      )}
      {hasProgress && (
        <Bottom>
          <ProgressBar progress={watchedPercentage} />
        </Bottom>
      )}
      <FastView style={[StyleSheet.absoluteFill, hasProgress && styles.aboveProgress]}>
        {rating ? <BottomAbove>{rating}</BottomAbove> : null}
        {isSeriesRecord && totalRecordedEpisodes ? (
          <BottomAboveRight>
            <CardEpisodesCount theme={theme} count={totalRecordedEpisodes} />
          </BottomAboveRight>
        ) : null}
      </FastView>
      {futureLabel && (
        <Center>
          <CardImageOverlayFuture theme={theme} {...futureLabel} />
        </Center>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  aboveProgress: { marginBottom: tvOrMobile(18, 5) },
})
