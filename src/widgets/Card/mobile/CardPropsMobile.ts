/*
 * Adds a press handler and two styles to the props that card kinds share.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import type { CardKindProps } from '../CardData'

export interface CardPropsMobile extends CardKindProps {
  /**
   * Without it `PressableCard` is disabled.
   */
  onPress?: (() => void) | undefined
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
}

/** What a card kind's companion hook reads. */
export type CardContent = Pick<CardKindProps, 'card' | 'theme'>
