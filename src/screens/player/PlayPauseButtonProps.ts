import type { StyleProp, ViewStyle } from 'react-native'
import type { Theme } from '@/ui/theme/Theme'

export interface PlayPauseButtonProps {
  theme: Theme
  style?: StyleProp<ViewStyle>
  testID?: string
  activateUIIfOff(): boolean
  togglePlayPause(): void
  /** Television only. */
  immovableFocus?: boolean
  /** Television only. */
  onPlayButtonFocus?(isFocused: boolean): void
  /** Phones and tablets only. */
  isUIVisible?: boolean
}
