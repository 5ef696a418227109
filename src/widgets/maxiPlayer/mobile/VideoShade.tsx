import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { addAlpha } from '../../../ui/colors'

/** Keeps the texts over a bright video readable. Its parent has the video's size. */
export const VideoShade = ({ color }: { color: string }) => (
  <LinearGradient
    colors={[addAlpha(color, 0), addAlpha(color, 0.35), addAlpha(color, 0.6), addAlpha(color, 0.65)]}
    style={StyleSheet.absoluteFill}
  />
)
