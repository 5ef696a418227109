import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { FocusableViewProps } from '@/focus/FocusableView'
import type { TitleLook } from './useTitleStyle'

/** The props shared by both television buttons. */
export interface ButtonTVBaseProps
  extends Pick<TitleLook, 'theme' | 'link' | 'textStyle'>,
    Pick<
      FocusableViewProps,
      | 'ref'
      | 'focusableId'
      | 'requestFocus'
      | 'disabled'
      | 'nextFocusUp'
      | 'nextFocusDown'
      | 'nextFocusLeft'
      | 'nextFocusRight'
      | 'onPress'
      | 'onFocus'
      | 'onBlur'
      | 'testID'
    > {
  title?: string | undefined
  /** Drawn before the title. */
  icon?: ReactNode
  /** Placement and margins. */
  style?: StyleProp<ViewStyle>
  /** Laid over the body. Its corner radius also rounds the highlight. */
  containerStyle?: StyleProp<ViewStyle>
  /** Extra style of the focus highlight. */
  shadowProps?: StyleProp<ViewStyle>
  /** Shows a spinner in place of the content. */
  loading?: boolean | undefined
}
