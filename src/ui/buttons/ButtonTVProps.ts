import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { FocusableViewProps } from '../../focus/FocusableView'
import type { Theme } from '../theme/Theme'

/** What both television buttons take. */
export interface ButtonTVBaseProps
  extends Pick<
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
  theme: Theme
  title?: string | undefined
  /** Laid over the title's own style. */
  textStyle?: StyleProp<TextStyle>
  /** Drawn before the title. */
  icon?: ReactNode
  /** Placement and margins. */
  style?: StyleProp<ViewStyle>
  /** Laid over the body. Its corner radius also rounds the highlight. */
  containerStyle?: StyleProp<ViewStyle>
  /** Laid over the highlight that the focus brings. */
  shadowProps?: StyleProp<ViewStyle>
  /** Drawn like a link: without a background. */
  link?: boolean | undefined
  /** Something that the press has started is still running. */
  loading?: boolean | undefined
}
