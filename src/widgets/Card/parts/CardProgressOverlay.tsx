import { memo } from 'react'
import { ProgressBar } from '@/ui/ProgressBar'
import type { CardKindProps } from '../CardData'
import { CardAreaGradient } from './CardAreaGradient'
import { Bottom, Center } from './slots'

interface CardProgressOverlayProps extends Pick<CardKindProps, 'card' | 'theme'> {
  /** Shades the lower half. */
  bottom: boolean
}

/** What a continue-watching card shows over its image, on every device. */
export const CardProgressOverlay = memo(({ card, theme, bottom }: CardProgressOverlayProps) => (
  <>
    <CardAreaGradient theme={theme} bottom={bottom} />
    {card.locked && <Center>{card.lockImage}</Center>}
    {!card.locked && card.watchedPercentage !== undefined && (
      <Bottom>
        <ProgressBar progress={card.watchedPercentage} />
      </Bottom>
    )}
  </>
))
