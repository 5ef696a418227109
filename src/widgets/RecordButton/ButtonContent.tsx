/*
 * Lays out the inside of a button as a fragment, so the row direction and the centring come from
 * the box around it. While loading, the icon and title stay mounted and only turn transparent.
 */
import type { ImageStyle, StyleProp, TextStyle } from 'react-native'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'
import { Spinner } from '@/ui/Spinner'
import { DETAILS_BUTTON_ICON_BASE_STYLE } from './detailsButtonStyles'

interface ButtonContentProps {
  isLoading: boolean
  title: string | undefined
  titleStyle: StyleProp<TextStyle>
  iconName: IconName | undefined
  iconStyle: StyleProp<ImageStyle>
}

/** Icon and title, or a spinner over their place, so that the button keeps its width. */
export const ButtonContent = ({ isLoading, title, titleStyle, iconName, iconStyle }: ButtonContentProps) => (
  <>
    {iconName && <Icon name={iconName} style={[iconStyle, isLoading && HIDDEN]} />}
    <FastText numberOfLines={1} style={[titleStyle, isLoading && HIDDEN]}>
      {title}
    </FastText>
    {isLoading && <Spinner size={DETAILS_BUTTON_ICON_BASE_STYLE.width} color={COLORS.grayscale6} style={CENTRED} />}
  </>
)

/**
 * Comes last in the style arrays, so it overrides an opacity set by the caller, such as that of a
 * disabled button.
 */
const HIDDEN = { opacity: 0 }
/**
 * Has no offsets: the parent's alignment places the spinner, which takes no room in the row.
 */
const CENTRED = { position: 'absolute' } as const
