import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastView } from '@/ui/port/FastView'
import { CARD_BORDER_RADIUS, IMAGE_FRAME_WIDTH } from '../../../constants'

interface FrameProps {
  width?: number | undefined
  /** Draws the border inside the parent's edges instead of around them. */
  inner?: boolean | undefined
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A white border that fills its parent. */
export const Frame = ({ width = dip(4), inner = false, style, children }: FrameProps) => {
  const edge = inner ? 0 : -width
  const place = { top: edge, right: edge, bottom: edge, left: edge, borderWidth: width }
  return <FastView style={[styles.frame, place, style]}>{children}</FastView>
}

interface CardFocusFrameProps extends Pick<FrameProps, 'style' | 'children'> {
  focused?: boolean | undefined
}

export const CardFocusFrame = ({ focused = true, style, children }: CardFocusFrameProps) => (
  <Frame width={focused ? IMAGE_FRAME_WIDTH : 0} style={[styles.rounded, style]}>
    {children}
  </Frame>
)

/** The focus border as a layer over a card's image, so that nothing under it moves. */
export const CardFocusBorder = () => (
  <FastView testID="cardFocusBorder" style={[StyleSheet.absoluteFill, styles.border]} />
)

const styles = StyleSheet.create({
  frame: { position: 'absolute', borderColor: COLORS.grayscale6 },
  rounded: { borderRadius: CARD_BORDER_RADIUS, overflow: 'hidden' },
  border: { borderRadius: CARD_BORDER_RADIUS, borderWidth: IMAGE_FRAME_WIDTH, borderColor: COLORS.grayscale6 },
})
