import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { addAlpha } from '@/ui/colors'

const ALPHAS = [0, 0.1, 0.25, 0.45, 0.6, 0.65] as const
/** The shade also fades out of the header, which covers the black bar above a 16:9 video. */
const ALPHAS_BEHIND_PAGE = [1, 1, 0.2, 0.5, 0.6, 0.65] as const
const LOCATIONS = [0, 0.11, 0.25, 0.45, 0.66, 1] as const

const getColors = (color: string, isBehindPage: boolean) => {
  const [first, second, ...rest] = isBehindPage ? ALPHAS_BEHIND_PAGE : ALPHAS
  return [addAlpha(color, first), addAlpha(color, second), ...rest.map(alpha => addAlpha(color, alpha))] as const
}

/** Keeps the texts over a bright video readable. Its parent has the video's size. */
export const VideoShade = ({ color, isBehindPage = false }: { color: string; isBehindPage?: boolean }) => (
  <LinearGradient colors={getColors(color, isBehindPage)} locations={LOCATIONS} style={StyleSheet.absoluteFill} />
)
