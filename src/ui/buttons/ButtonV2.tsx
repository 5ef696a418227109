import { type ReactNode, useMemo } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { COLORS } from '../colors'
import { Icon } from '../icons/Icon'
import type { IconName } from '../icons/icons'
import { styleHelpers } from '../styleHelpers'
import { ButtonBodyTV } from './ButtonBodyTV'
import type { ButtonTVBaseProps } from './ButtonTVProps'
import { useFocusedState } from './useFocusedState'
import { type TitleLook, useTitleStyle } from './useTitleStyle'

export interface ButtonV2Props extends ButtonTVBaseProps, TitleLook {
  numberOfLines?: number | undefined
  iconName?: IconName | undefined
  iconStyle?: StyleProp<ImageStyle>
  /** Shown only while the button has the focus: a caption under an icon, a hint. */
  focusedChildren?: ReactNode
  /** The style of the row that holds icon and title. */
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Laid over the highlight, after `shadowProps`. */
  focusedProps?: StyleProp<ViewStyle>
  /** No arrow leads away from the button. */
  immovableFocus?: boolean | undefined
}

/** The television button. */
const ButtonTVV2 = (props: ButtonV2Props) => {
  const { theme, focusableId, disabled = false, link, immovableFocus } = props
  const { containerStyle, contentContainerStyle, shadowProps, focusedProps } = props
  const { isFocused, handleFocus, handleBlur } = useFocusedState(props)
  const isHighlighted = isFocused && !disabled

  const titleStyle = useTitleStyle(props, isFocused)
  const iconStyle = useMemo(
    () => [{ tintColor: isFocused ? theme.btnTextColor : COLORS.light80 }, props.iconStyle],
    [isFocused, theme.btnTextColor, props.iconStyle],
  )
  const highlightStyle = useMemo(() => [shadowProps, focusedProps], [shadowProps, focusedProps])
  const bodyStyle = useMemo(() => [containerStyle, isHighlighted && styles.opaque], [containerStyle, isHighlighted])
  const rowStyle = useMemo(() => [styles.raised, contentContainerStyle], [contentContainerStyle])

  return (
    <FocusableView
      ref={props.ref}
      focusableId={focusableId}
      requestFocus={props.requestFocus}
      disabled={disabled}
      nextFocusUp={immovableFocus ? focusableId : props.nextFocusUp}
      nextFocusDown={immovableFocus ? focusableId : props.nextFocusDown}
      nextFocusLeft={immovableFocus ? focusableId : props.nextFocusLeft}
      nextFocusRight={immovableFocus ? focusableId : props.nextFocusRight}
      onPress={props.onPress}
      onFocus={handleFocus}
      onBlur={handleBlur}
      style={props.style}
      disableStyle={styleHelpers.disabledButton}
      testID={props.testID}
    >
      <ButtonBodyTV
        theme={theme}
        title={props.title}
        titleStyle={titleStyle}
        numberOfLines={props.numberOfLines}
        link={link}
        loading={props.loading}
        isHighlighted={isHighlighted}
        containerStyle={bodyStyle}
        highlightStyle={highlightStyle}
        contentStyle={rowStyle}
        icon={
          <>
            {props.icon}
            {props.iconName ? <Icon name={props.iconName} style={iconStyle} /> : null}
          </>
        }
      >
        {isFocused ? props.focusedChildren : null}
      </ButtonBodyTV>
    </FocusableView>
  )
}

export { ButtonTVV2 as ButtonV2 }

const styles = StyleSheet.create({
  opaque: { opacity: 1 },
  raised: { elevation: 5 },
})
