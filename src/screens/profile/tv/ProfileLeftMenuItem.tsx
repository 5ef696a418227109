/*
 * Draws one row of the television settings menu: an optional icon and a one-line title over a
 * highlight that exists only while the row has the focus. The hook turns focus, selection and
 * theme into one tint, which colours both icon and title. The row keeps no selection of its own;
 * the parent passes it in along with the focus neighbours.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { FocusableView, type FocusableViewProps } from '@/focus/FocusableView'
import { dip } from '@/platform/device'
import { FadeInView } from '@/ui/animation/FadeInView'
import { useFocusedState } from '@/ui/buttons/useFocusedState'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { SETTINGS_MENU_ITEM_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { EntryIcon } from '../parts/EntryIcon'

interface LeftMenuItemProps
  extends Pick<
    FocusableViewProps,
    'focusableId' | 'nextFocusRight' | 'nextFocusDown' | 'nextFocusUp' | 'onPress' | 'onFocus' | 'onBlur'
  > {
  title: string | undefined
  theme: Theme
  /** Requests the focus. */
  initialFocus?: boolean
  /** The icon's address. */
  icon?: string | undefined
  /**
   * Drops the icon element altogether, so the title moves to the row's left padding. A missing
   * `icon` alone still renders `EntryIcon`.
   */
  withoutImage?: boolean
  selected?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Focus outranks selection: a selected row is `btnTextColor` while focused and `focusColor` once
 * the focus leaves; an unselected one rests in `textColor`.
 */
export const useLeftMenuItem = (props: LeftMenuItemProps) => {
  const { btnTextColor, focusColor, textColor } = props.theme
  const focus = useFocusedState(props)
  const restingColor = props.selected ? focusColor : textColor
  return { ...focus, tintColor: focus.isFocused ? btnTextColor : restingColor }
}

export const ProfileLeftMenuItem = (props: LeftMenuItemProps) => {
  // `selected` is taken out because only the tint needs it, so it isn't spread onto the view. The
  // handlers and `nextFocusRight` follow the spread in the JSX and therefore replace the caller's
  // values there.
  const { title, theme, initialFocus, icon, withoutImage, selected: _, style, ...focusable } = props
  const { isFocused, handleFocus, handleBlur, tintColor } = useLeftMenuItem(props)
  return (
    <FocusableView
      {...focusable}
      requestFocus={initialFocus}
      nextFocusLeft={props.focusableId}
      nextFocusRight={props.nextFocusRight ?? props.focusableId}
      onFocus={handleFocus}
      onBlur={handleBlur}
      style={[styles.row, style]}
    >
      {isFocused && <FadeInView style={[styles.highlight, { backgroundColor: theme.btnBackgroundColor }]} />}
      {!withoutImage && <EntryIcon uri={icon} size={dip(44)} color={tintColor} />}
      <FastText numberOfLines={1} style={[font400(theme.fontSize * SETTINGS_MENU_ITEM_SCALE, tintColor), styles.title]}>
        {title}
      </FastText>
    </FocusableView>
  )
}

/**
 * The caller's `style` comes after `row`, so a menu with many entries can lower the height of 70.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: dip(70), gap: dip(33), paddingLeft: dip(24) },
  highlight: { position: 'absolute', inset: 0, borderRadius: dip(4) },
  title: { flexShrink: 1 },
})
