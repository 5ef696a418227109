import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { addAlpha } from '@/ui/colors'

const LEFT_TO_RIGHT = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } }
const BOTTOM_TO_TOP = { start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0 } }
/** Opacities along an S-curve: a straight fade shows an edge where it ends. */
const FADE = [0.86, 0.72, 0.52, 0.3, 0.13, 0.03, 0]

export const useGradients = (color: string | undefined) => ({
  colors: color ? ([color, addAlpha(color, 0.95), ...FADE.map(alpha => addAlpha(color, alpha))] as const) : undefined,
  firstGradientPosition: LEFT_TO_RIGHT,
  secondGradientPosition: BOTTOM_TO_TOP,
})

/** Darkens the video behind the programme's texts, the first rail and the menu, enough for a bright picture. */
export const BaseScreenGradients = memo(({ backgroundColor }: { backgroundColor: string | undefined }) => {
  const { colors, firstGradientPosition, secondGradientPosition } = useGradients(backgroundColor)
  if (!colors) return null
  return (
    <>
      <LinearGradient colors={colors} {...firstGradientPosition} style={styles.left} />
      <LinearGradient colors={colors} {...secondGradientPosition} style={styles.bottom} />
      <LinearGradient colors={colors} style={styles.top} />
    </>
  )
})

const styles = StyleSheet.create({
  left: { position: 'absolute', top: 0, left: 0, width: dip(1400), height: dip(1080) },
  bottom: { position: 'absolute', top: dip(480), left: 0, right: 0, height: dip(600) },
  top: { position: 'absolute', top: 0, left: 0, right: 0, height: dip(300), opacity: 0.6 },
})
