import type { Subscription } from '@integration'
import type { StyleProp, ViewStyle } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import type { Theme } from '@/ui/theme/Theme'

export interface EntryProps {
  subscription: Subscription
  theme: Theme
  /** Its id within the focus group: the position, or a name. */
  index: number | string
  containerStyle?: StyleProp<ViewStyle>
  requestFocus?: boolean | undefined
  nextFocusUp?: FocusableId | undefined
  nextFocusDown?: FocusableId | undefined
  nextFocusLeft?: FocusableId | undefined
  immovableFocus?: boolean | undefined
  onPress?: ((packageId: number) => void) | undefined
  onFocus?: ((packageId: number) => void) | undefined
  onBlur?: (() => void) | undefined
}

/** The handlers of an entry's view, bound to its package. */
export const bindToPackage = ({ subscription, onPress, onFocus, onBlur }: EntryProps) => {
  const packageId = subscription.packageData?.id ?? 0
  return { onPress: () => onPress?.(packageId), onFocus: () => onFocus?.(packageId), onBlur }
}
