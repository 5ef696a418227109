import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { FocusableViewProps } from '../../focus/FocusableView'
import type { TitleLook } from './useTitleStyle'

/** What both television buttons take. */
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
  /** Laid over the highlight that the focus brings. */
  shadowProps?: StyleProp<ViewStyle>
  /** Something that the press has started is still running. */
  loading?: boolean | undefined
}
