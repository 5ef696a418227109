import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A view without events or a ref, for what is rendered by the hundred. */
export interface FastViewProps {
  style?: StyleProp<ViewStyle>
  testID?: string | undefined
  children?: ReactNode
}
