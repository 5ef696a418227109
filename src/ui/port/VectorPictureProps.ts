import type { StyleProp, ViewStyle } from 'react-native'

export const FAINT = 0.35

export interface VectorPictureProps {
  /** The size of the view box, which is scaled to fit the view. */
  width: number
  height: number
  /** Path of the lines. */
  line?: string | undefined
  /** Path of the solid shapes. They are outlined as well, which rounds their corners. */
  solid?: string | undefined
  /** Path of the dimmed lines. */
  faint?: string | undefined
  strokeWidth?: number
  color: string
  style?: StyleProp<ViewStyle>
}
