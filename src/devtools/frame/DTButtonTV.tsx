/*
 * Wraps ButtonV2 with the look and the focus id of the tools. Callers may replace the font size
 * and line count, which stand before the spread props, but not the theme, which stands after them.
 */
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { dip } from '@/platform/device'
import { ButtonV2, type ButtonV2Props } from '@/ui/buttons/ButtonV2'
import { activeMark } from './activeMark'
import { devtoolsTheme, TV_FONT_SIZE } from './devtoolsTheme'

export interface DTButtonTVProps extends Omit<ButtonV2Props, 'theme' | 'focusableId'> {
  focusGroup?: string | undefined
  /**
   * Has to be unique within its focusGroup.
   */
  focusId: string
  /** Marks the button with a red bar. */
  isActive?: boolean | undefined
}

/**
 * An active button requests the focus unless the caller decides otherwise: an explicit false wins
 * over isActive.
 */
export const DTButtonTV = ({
  focusGroup = FocusableGroups.devtoolsButtons,
  focusId,
  isActive = false,
  requestFocus = isActive,
  style,
  ...props
}: DTButtonTVProps) => {
  // The caller's style comes last and wins over the active mark.
  const containerStyle = useMemo(() => [styles.button, isActive && activeMark, style], [isActive, style])
  return (
    <ButtonV2
      titleFontSize={TV_FONT_SIZE}
      numberOfLines={2}
      {...props}
      theme={devtoolsTheme}
      focusableId={{ group: focusGroup, id: focusId }}
      requestFocus={requestFocus}
      containerStyle={containerStyle}
    />
  )
}

const styles = StyleSheet.create({
  button: { maxWidth: dip(700), paddingHorizontal: dip(24) },
})
