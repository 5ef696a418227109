import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { isPhone } from '@/platform/device'
import { addAlpha, COLORS } from '@/ui/colors'
import { BackgroundImage } from '@/ui/images/BackgroundImage'
import { FastGradient } from '@/ui/port/FastGradient'
import type { WidgetProps } from './widgetLayout'

const BLUR_RADIUS = 80

/** The blurred poster behind the whole screen. */
export const DetailsBackground = observer(({ theme }: WidgetProps) => {
  const poster = detailsStore.metadata?.poster
  if (!poster) return <View style={[StyleSheet.absoluteFill, { backgroundColor: COLORS.dark10 }]} />
  if (poster.isDefault) return <View style={[StyleSheet.absoluteFill, { backgroundColor: theme.backgroundColor }]} />
  return (
    <View style={StyleSheet.absoluteFill}>
      <BackgroundImage source={poster.url} blurRadius={BLUR_RADIUS} fadeIn={false} />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: COLORS.dark40 }]} />
      {/* Keeps the texts readable over a bright poster. */}
      <FastGradient
        horizontal={!isPhone}
        colors={[addAlpha(theme.backgroundColor, 0.75), addAlpha(theme.backgroundColor, isPhone ? 0.6 : 0.2)]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
})
