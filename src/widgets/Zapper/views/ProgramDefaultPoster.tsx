import { StyleSheet } from 'react-native'
import { FastGradient } from '@/ui/port/FastGradient'
import { ChannelLogo } from './ChannelLogo'
import type { Poster } from './posters'

const BACKGROUND_COLORS = ['#6F6F83', '#444458'] as const

export const ProgramDefaultPoster = ({ url, width, height }: Poster) => (
  <FastGradient colors={BACKGROUND_COLORS} style={[styles.box, { width, height }]}>
    <ChannelLogo url={url} />
  </FastGradient>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
})
