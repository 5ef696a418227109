/*
 * Draws a gradient of the page's background colour that rises from the bottom edge of its area.
 * The two rail flags choose both the opacities and the area: with either flag it fills its parent,
 * without one it is a strip 128 high at the parent's foot.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { isTablet } from '@/platform/device'
import { addAlpha } from '@/ui/colors'

const BOTTOM_TO_TOP = { start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0 } }

interface MaxiMobileGradientProps {
  backgroundColor: string
  firstRail?: boolean
  secondRail?: boolean
}

/**
 * The ends match, so that on a tablet the areas show no step where one follows the other: 0 to
 * 0.3, then 0.3 to 0.4, then 0.4 to 1.
 */
const getAlphas = ({ firstRail, secondRail }: MaxiMobileGradientProps) => {
  // Tested first, so it wins when both flags are set.
  if (secondRail) return { bottom: 1, top: 0.4 }
  if (firstRail) return { bottom: 0.4, top: 0.3 }
  return { bottom: isTablet ? 0.3 : 0.6, top: 0 }
}

export const useGradient = (props: MaxiMobileGradientProps) => {
  const { bottom, top } = getAlphas(props)
  return {
    colors: [addAlpha(props.backgroundColor, bottom), addAlpha(props.backgroundColor, top)] as const,
    style: props.firstRail || props.secondRail ? StyleSheet.absoluteFill : styles.foot,
  }
}

/** Darkens the video step by step: behind the programme's texts, then behind a tablet's first two rails. */
export const MaxiMobileGradient = memo((props: MaxiMobileGradientProps) => (
  <LinearGradient {...useGradient(props)} {...BOTTOM_TO_TOP} />
))

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 128 },
})
