import { Image, StyleSheet } from 'react-native'
import Video from 'react-native-video'
import type { ClipViewProps } from './ClipViewProps'

/** Plays a bundled video once, apart from the application's player. */
export const ClipView = ({ source, onEnd }: ClipViewProps) => (
  <Video
    source={{ uri: Image.resolveAssetSource(source).uri }}
    resizeMode="contain"
    style={StyleSheet.absoluteFill}
    onEnd={onEnd}
    onError={onEnd}
  />
)
