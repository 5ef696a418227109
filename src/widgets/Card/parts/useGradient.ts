import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { addAlpha } from '@/ui/colors'
import type { Theme } from '@/ui/theme/Theme'

interface GradientAreas {
  theme: Theme
  top?: boolean | undefined
  bottom?: boolean | undefined
}

/** The shades that make texts readable over a card's image. */
export const useGradient = ({ theme: { backgroundColor }, top, bottom }: GradientAreas) =>
  useMemo(() => {
    const shades = (from: number, to: number) =>
      [addAlpha(backgroundColor, from), addAlpha(backgroundColor, to)] as const
    return {
      linearGradientColor: shades(0.6, 0.8),
      linearGradientTopColor: shades(0.7, 0),
      linearGradientBottomColor: shades(0, 0.7),
      topStyle: [styles.half, styles.top, top ? styles.shown : styles.hidden],
      bottomStyle: [styles.half, styles.bottom, bottom ? styles.shown : styles.hidden],
    }
  }, [backgroundColor, top, bottom])

const styles = StyleSheet.create({
  half: { position: 'absolute', left: 0, right: 0, height: '50%' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  shown: { opacity: 1 },
  hidden: { opacity: 0 },
})
