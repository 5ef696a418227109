import type { StyleProp, ViewStyle } from 'react-native'

export const FAINT = 0.35

export interface VectorPictureProps {
  /** Of the field that is drawn on. It is fitted into the view. */
  width: number
  height: number
  /** Path of the lines. */
  line?: string | undefined
  /** Path of the solid shapes. They are outlined as well, which rounds their corners. */
  solid?: string | undefined
  /** Path of lines that are hardly seen. */
  faint?: string | undefined
  strokeWidth?: number
  color: string
  style?: StyleProp<ViewStyle>
}
