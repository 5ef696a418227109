import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableView, type FocusableViewProps } from '@/focus/FocusableView'
import { ButtonBodyTV } from './ButtonBodyTV'
import type { ButtonTVBaseProps } from './ButtonTVProps'
import { useFocusedState } from './useFocusedState'
import { useTitleStyle } from './useTitleStyle'

/** Everything that a focusable view takes is handed on to it. */
export interface ButtonTVProps extends ButtonTVBaseProps, Omit<FocusableViewProps, 'children'> {
  /** Shown only while the button has the focus. */
  children?: ReactNode
}

/** The television button of modals and of the sign-in screens. */
export const ButtonTV = (props: ButtonTVProps) => {
  const { theme, title, textStyle, icon, containerStyle, shadowProps, link, loading, children, ...focusable } = props
  const { isFocused, handleFocus, handleBlur } = useFocusedState(props)
  const titleStyle = useTitleStyle({ theme, link, textStyle }, isFocused)
  return (
    <FocusableView {...focusable} onFocus={handleFocus} onBlur={handleBlur}>
      <ButtonBodyTV
        theme={theme}
        title={title}
        titleStyle={titleStyle}
        numberOfLines={1}
        link={link}
        loading={loading}
        isHighlighted={isFocused}
        containerStyle={containerStyle}
        highlightStyle={shadowProps}
        contentStyle={styles.raised}
        icon={icon}
      >
        {isFocused ? children : null}
      </ButtonBodyTV>
    </FocusableView>
  )
}

const styles = StyleSheet.create({
  raised: { elevation: 10 },
})
