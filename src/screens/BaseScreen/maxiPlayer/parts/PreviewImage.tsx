import { StyleSheet } from 'react-native'
import { Picture } from '@/ui/images/Picture'

interface PreviewImageProps {
  width: number
  height: number
  /** From the top of its parent. */
  top?: number
  initialVideoLoaded: boolean
  uri: string | undefined
}

/** The programme's picture, dimmed, until the video starts. */
export const PreviewImage = ({ width, height, top = 0, initialVideoLoaded, uri }: PreviewImageProps) =>
  initialVideoLoaded || !uri ? null : (
    <Picture source={{ uri }} resizeMode="cover" style={[styles.image, { width, height, top }]} />
  )

const styles = StyleSheet.create({
  image: { position: 'absolute', left: 0, opacity: 0.2 },
})
