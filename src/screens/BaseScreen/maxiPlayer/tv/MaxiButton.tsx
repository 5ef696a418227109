/*
 * Draws a focusable button with an icon and a title, styled from the theme. The play and info
 * buttons build on it, and props it doesn't use itself, such as focus neighbours and the press
 * handler, go on to FocusableView.
 */
import { useMemo } from 'react'
import { FocusableView, type FocusableViewProps } from '@/focus/FocusableView'
import { FastText } from '@/ui/FastText'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'
import type { MaxiPartProps } from '../parts/MaxiPartProps'
import { generateButtonStyles } from './buttonStyles'

/** What the block gives both of its buttons. */
export interface MaxiButtonProps
  extends MaxiPartProps,
    Pick<FocusableViewProps, 'nextFocusUp' | 'nextFocusDown' | 'onFocus'> {}

interface ButtonViewProps extends FocusableViewProps, Pick<MaxiPartProps, 'theme'> {
  icon: IconName
  title: string | undefined
  /**
   * False leaves out the focused style only.
   */
  showsFocus?: boolean
}

export const MaxiButton = ({ theme, icon, title, showsFocus = true, ...focusable }: ButtonViewProps) => {
  // Kept until the theme object changes; a new but equal theme builds the styles again.
  const styles = useMemo(() => generateButtonStyles(theme), [theme])
  return (
    <FocusableView {...focusable} style={styles.button} focusedStyle={showsFocus ? styles.focus : undefined}>
      <Icon name={icon} style={styles.icon} />
      <FastText style={styles.text}>{title}</FastText>
    </FocusableView>
  )
}
