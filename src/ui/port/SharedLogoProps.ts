import type { ImageStyle, StyleProp } from 'react-native'

/** One of a few logos that many cards share, such as that of a rating's provider. */
export interface SharedLogoProps {
  uri: string
  style: StyleProp<ImageStyle>
}
