import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { addAlpha } from '@/ui/colors'

const LOCATIONS = [0, 0.64, 1] as const

/** Keeps the menu readable over a bright picture. */
export const MenuGradient = memo(({ color }: { color: string }) => (
  <LinearGradient
    colors={[addAlpha(color, 0.8), addAlpha(color, 0.5), addAlpha(color, 0)]}
    locations={LOCATIONS}
    style={StyleSheet.absoluteFill}
  />
))
