import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { isTablet } from '../../../platform/device'
import { addAlpha } from '../../../ui/colors'

/** On a tablet the shade also fades out of the header, which covers the black bar above a 16:9 video. */
const ALPHAS = isTablet ? ([1, 1, 0.2, 0.5, 0.6, 0.65] as const) : ([0, 0.1, 0.25, 0.45, 0.6, 0.65] as const)
const LOCATIONS = [0, 0.11, 0.25, 0.45, 0.66, 1] as const

const getColors = (color: string) => {
  const [first, second, ...rest] = ALPHAS
  return [addAlpha(color, first), addAlpha(color, second), ...rest.map(alpha => addAlpha(color, alpha))] as const
}

/** Keeps the texts over a bright video readable. Its parent has the video's size. */
export const VideoShade = ({ color }: { color: string }) => (
  <LinearGradient colors={getColors(color)} locations={LOCATIONS} style={StyleSheet.absoluteFill} />
)
