/*
 * Draws a round placeholder with a bar for the text below it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Placeholder } from '@/ui/placeholders'
import { FastView } from '@/ui/port/FastView'

export const CARD_HERO_PADDING_TOP = 15

interface CardHeroPlaceholderLoadingProps {
  imageSize: number
  style?: StyleProp<ViewStyle>
}

/**
 * Half the size as radius makes the circle: 80 gives 40. The caller's `style` comes last, so it
 * can override the width and the top padding.
 */
export const CardHeroPlaceholderLoading = ({ imageSize, style }: CardHeroPlaceholderLoadingProps) => (
  <FastView style={[styles.card, { width: imageSize }, style]}>
    <Placeholder style={{ width: imageSize, height: imageSize, borderRadius: imageSize / 2 }} />
    <Placeholder style={styles.text} />
  </FastView>
)

const styles = StyleSheet.create({
  card: { paddingTop: CARD_HERO_PADDING_TOP },
  text: { height: 28, marginTop: 18 },
})
