import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { dip } from '../../../platform/device'
import { addAlpha } from '../../../ui/colors'

const LEFT_TO_RIGHT = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } }
const BOTTOM_TO_TOP = { start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0 } }

export const useGradients = (backgroundColor: string | undefined) => ({
  colors: backgroundColor ? ([addAlpha(backgroundColor, 1), addAlpha(backgroundColor, 0)] as const) : undefined,
  firstGradientPosition: LEFT_TO_RIGHT,
  secondGradientPosition: BOTTOM_TO_TOP,
})

/** Darkens the video behind the programme's texts and behind the first rail. */
export const BaseScreenGradients = memo(({ backgroundColor }: { backgroundColor: string | undefined }) => {
  const { colors, firstGradientPosition, secondGradientPosition } = useGradients(backgroundColor)
  if (!colors) return null
  return (
    <>
      <LinearGradient colors={colors} {...firstGradientPosition} style={styles.left} />
      <LinearGradient colors={colors} {...secondGradientPosition} style={styles.bottom} />
    </>
  )
})

const styles = StyleSheet.create({
  left: { position: 'absolute', top: 0, left: 0, width: dip(635), height: dip(1080) },
  bottom: { position: 'absolute', top: dip(677), left: 0, right: 0, height: dip(403) },
})
