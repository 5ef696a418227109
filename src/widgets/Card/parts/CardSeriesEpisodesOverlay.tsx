import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { FadeInView } from '@/ui/animation/FadeInView'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import { ProgressBar } from '@/ui/ProgressBar'
import { FastGradient } from '@/ui/port/FastGradient'
import { FastView } from '@/ui/port/FastView'
import type { CardKindProps } from '../CardData'
import { CardBadgeExpiresIn } from './badges'
import { CardImageOverlayFuture } from './CardImageOverlayFuture'

const FUTURE_SHADE = ['rgba(7, 8, 44, 0.6)', 'rgba(11, 15, 36, 0.6)'] as const

type OverlayProps = Pick<CardKindProps, 'card' | 'theme'>

const CenterMark = ({ card, theme }: OverlayProps) => {
  const futureLabel = card.isFutureProgram ? card.airTime?.futureLabel : undefined
  if (futureLabel?.firstLine)
    return (
      <FastGradient horizontal colors={FUTURE_SHADE} style={[styles.layer, styles.future]}>
        <CardImageOverlayFuture theme={theme} {...futureLabel} />
      </FastGradient>
    )
  if (card.locked) return <Icon name="circleLock" style={styles.lock} />
  if (card.opensDetails) return null
  return (
    <FastView style={styles.playButton}>
      <Icon name="play" style={styles.play} />
    </FastView>
  )
}

export const CardSeriesEpisodesOverlay = memo(({ card, theme }: OverlayProps) => (
  <FadeInView style={styles.layer}>
    <CenterMark card={card} theme={theme} />
    {card.expiresIn !== undefined && (
      <CardBadgeExpiresIn theme={theme} expiresIn={card.expiresIn} roundedBorder="left" style={styles.expiry} />
    )}
    {card.watchedProgress ? <ProgressBar progress={card.watchedProgress} style={styles.progress} /> : null}
  </FadeInView>
))

const BUTTON_SIZE = deviceSelect({ tv: dip(60), tablet: 40, phone: 28 })
const PROGRESS_INSET = deviceSelect({ tv: dip(20), tablet: 13, phone: 0 })

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  future: { paddingHorizontal: deviceSelect({ tv: dip(24), tablet: 22, phone: 12 }) },
  lock: deviceSelect({
    tv: { width: dip(50), height: dip(50) },
    tablet: { width: 12, height: 17 },
    phone: { width: 30, height: 30 },
  }),
  playButton: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    borderWidth: deviceSelect({ tv: 1, tablet: 2, phone: 2 }),
    borderColor: COLORS.grayscale6,
    backgroundColor: COLORS.dark30,
    paddingLeft: dip(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  play: deviceSelect({
    tv: { width: dip(29), height: dip(41) },
    tablet: { width: 12, height: 17 },
    phone: { width: 9, height: 12 },
  }),
  expiry: { position: 'absolute', top: dip(8), right: 0 },
  progress: {
    position: 'absolute',
    left: PROGRESS_INSET,
    right: PROGRESS_INSET,
    bottom: PROGRESS_INSET,
    height: deviceSelect({ tv: dip(7), tablet: 5, phone: 4 }),
  },
})
