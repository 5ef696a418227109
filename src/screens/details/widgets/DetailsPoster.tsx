import { LinearGradient } from 'expo-linear-gradient'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import type { PosterData } from '@/details/metadata/DetailsMetadata'
import { dip, isTV, SCREEN_HEIGHT_MOBILE } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FadeInImage } from '@/ui/FadeInImage'
import { generateShadowBox } from '@/ui/generateShadowBox'
import { Picture } from '@/ui/images/Picture'
import { getDefaultPosterUrl, PosterOrientationEnum } from '@/ui/images/posters'
import { Placeholder } from '@/ui/placeholders'

const CORNER_RADIUS = dip(12)

const SHADOW_LAYERS = [
  { elevation: 2, offset: 2.3, radius: 2.13, opacity: 0.1 },
  { elevation: 4, offset: 5, radius: 5, opacity: 0.14 },
  { elevation: 5, offset: 10, radius: 10, opacity: 0.17 },
  { elevation: 6, offset: 18, radius: 18, opacity: 0.2 },
].map(({ elevation, offset, radius, opacity }) => ({
  borderRadius: CORNER_RADIUS,
  ...generateShadowBox(
    { elevation },
    {
      shadowColor: COLORS.grayscale1,
      shadowOffset: { width: 0, height: offset },
      shadowRadius: radius,
      shadowOpacity: opacity,
    },
  ),
}))

/** Fills its frame. It pulses while the details load, and falls back to the default poster when the picture fails. */
const PosterPicture = observer(({ url }: { url: string | undefined }) => {
  if (!url && detailsStore.isInitializing) return <Placeholder backgroundColor={COLORS.light10} style={styles.fill} />
  const fallback = (
    <Picture source={{ uri: getDefaultPosterUrl(PosterOrientationEnum.landscape) }} style={styles.fill} />
  )
  return <FadeInImage source={{ uri: url }} resizeMode="cover" style={styles.fill} errorComponent={fallback} />
})

interface DetailsPosterProps {
  /** As wide as its parent, for a landscape poster above the texts. */
  isWide?: boolean
}

export const DetailsPoster = observer(({ isWide }: DetailsPosterProps) => {
  const poster = (
    <View style={[styles.frame, isWide ? styles.wide : detailsStore.posterFrame.size]} testID="detailsPoster">
      <PosterPicture url={detailsStore.metadata?.poster?.url} />
    </View>
  )
  return isTV
    ? poster
    : SHADOW_LAYERS.reduce(
        (inner, shadow) => (
          <View key="shadow" style={shadow}>
            {inner}
          </View>
        ),
        poster,
      )
})

/** The phone's poster across the whole width. */
export const DetailsLandscapePoster = ({ data }: { data: PosterData | undefined }) => (
  <View style={styles.landscape} testID="detailsLandscapePoster">
    <PosterPicture url={data?.url} />
    <LinearGradient colors={[COLORS.dark80, COLORS.dark60, COLORS.dark20, COLORS.dark0]} style={styles.gradient} />
  </View>
)

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  frame: { borderRadius: CORNER_RADIUS, overflow: 'hidden', backgroundColor: COLORS.light10 },
  wide: { width: '100%', aspectRatio: 16 / 9 },
  landscape: { width: '100%', height: 0.3 * SCREEN_HEIGHT_MOBILE },
  gradient: { position: 'absolute', top: '100%', left: 0, right: 0, height: 84 },
})
