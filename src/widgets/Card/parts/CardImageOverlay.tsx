/*
 * Draws what lies over a card's image in one layer: a centre, a top strip or two corner badges, a
 * slot above the bottom, and a bottom strip with an optional row over its main content. A locked
 * card returns early with its lock image alone. Otherwise a part is drawn only when it has
 * content, and the shades come from `useGradient`.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { COLORS } from '@/ui/colors'
import { FastGradient } from '@/ui/port/FastGradient'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import { BOTTOM_ABOVE_GAP, Center, PreBottom, SLOT_MARGIN, TopLeft, TopRight } from './slots'
import { useGradient } from './useGradient'

/**
 * Lets a strip keep its gradient view and its place without adding a shade.
 */
const NO_SHADE = [COLORS.transparent, COLORS.transparent] as const

interface CardImageOverlayProps {
  theme: Theme
  /** A locked card shows nothing but `lockImage`. */
  locked?: boolean | undefined
  lockImage?: ReactNode
  /** Takes the place of both top badges. */
  top?: ReactNode
  topLeftBadge?: ReactNode
  topRightBadge?: ReactNode
  preBottom?: ReactNode
  bottom?: ReactNode
  bottomAbove?: ReactNode
  bottomAboveRight?: ReactNode
  center?: ReactNode
  /**
   * Applies to the shade behind the centre, not to the strips.
   */
  imageGradientOverlayStyle?: StyleProp<ViewStyle>
}

/** All slots in one layer, each with the gradient that it needs. */
export const CardImageOverlay = (props: CardImageOverlayProps) => {
  const { theme, locked, top, topLeftBadge, topRightBadge, preBottom, bottom, bottomAbove, bottomAboveRight } = props
  const { center } = props
  const gradient = useGradient({ theme })
  // Built ahead of the branch because both paths use it: a locked card in any case, an open one
  // only with a `center`.
  const shadedCenter = (
    <FastGradient
      colors={gradient.linearGradientColor}
      style={[StyleSheet.absoluteFill, props.imageGradientOverlayStyle]}
    >
      <Center>{locked ? props.lockImage : center}</Center>
    </FastGradient>
  )
  if (locked) return shadedCenter

  // One side is enough for the row. The other still gets its empty view, which keeps
  // `bottomAboveRight` at the right edge under `space-between`.
  const hasBottomRow = Boolean(bottomAbove || bottomAboveRight)
  // A centre already shades the whole image, so the strips turn transparent; otherwise the top and
  // the bottom would be darkened twice.
  return (
    <FastView style={StyleSheet.absoluteFill}>
      {center ? shadedCenter : null}
      {top ? (
        <FastGradient colors={center ? NO_SHADE : gradient.linearGradientTopColor} style={styles.topStrip}>
          {top}
        </FastGradient>
      ) : (
        <>
          {topLeftBadge ? <TopLeft>{topLeftBadge}</TopLeft> : null}
          {topRightBadge ? <TopRight>{topRightBadge}</TopRight> : null}
        </>
      )}
      {preBottom ? <PreBottom>{preBottom}</PreBottom> : null}
      {bottom || hasBottomRow ? (
        <FastGradient colors={center ? NO_SHADE : gradient.linearGradientBottomColor} style={styles.bottomStrip}>
          {hasBottomRow && (
            <FastView style={styles.bottomRow}>
              <FastView>{bottomAbove}</FastView>
              <FastView>{bottomAboveRight}</FastView>
            </FastView>
          )}
          {bottom ? <FastView style={styles.bottom}>{bottom}</FastView> : null}
        </FastGradient>
      ) : null}
    </FastView>
  )
}

/**
 * The bottom strip resets its lower padding to 0, since its row and its content bring their own
 * margins: a row alone ends `BOTTOM_ABOVE_GAP` above the edge, content ends `SLOT_MARGIN` above
 * it.
 */
const strip = { position: 'absolute', left: 0, right: 0, padding: SLOT_MARGIN } as const

const styles = StyleSheet.create({
  topStrip: { ...strip, top: 0 },
  bottomStrip: { ...strip, bottom: 0, paddingBottom: 0 },
  bottomRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginBottom: BOTTOM_ABOVE_GAP,
  },
  bottom: { marginBottom: SLOT_MARGIN },
})
