import type { ReactNode, RefObject } from 'react'
import type { LayoutChangeEvent, View } from 'react-native'
import type { FocusableStyles } from '../combineFocusableStyles'

export interface FocusHostProps extends FocusableStyles {
  ref: RefObject<View | null>
  isDisabled?: boolean
  /** Returns whether the focus counts: only then does the view show it. */
  onFocus: () => boolean
  onBlur: () => void
  onPress: () => void
  /** Told at every layout whether the view has a size. */
  onSize?: (hasSize: boolean) => void
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  testID?: string | undefined
  children?: ReactNode
}
