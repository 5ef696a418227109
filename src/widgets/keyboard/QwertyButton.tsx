/*
 * Draws a key as a focusable cell of fixed size with a smaller view inside, and only the inner
 * view changes its look. `useFocusedState` supplies the focus flag, which selects the styles and
 * arms the repeat of a held OK. Presses pass through one guarded function, whether they repeat or
 * not.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FocusableView, type FocusableViewProps } from '@/focus/FocusableView'
import { useHeldOk } from '@/focus/keys/useHeldOk'
import { dip } from '@/platform/device'
import { FadeInView } from '@/ui/animation/FadeInView'
import { useFocusedState } from '@/ui/buttons/useFocusedState'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { type IconName, icons } from '@/ui/icons/icons'
import type { Theme } from '@/ui/theme/Theme'
import { noop } from '@/utils/noop'

/**
 * The side of a one-unit cell, margins included. The key inside is narrower by two margins, 70 - 2
 * - 2 = 66 units, until the focus removes them.
 */
export const BASE_FOCUSED_KEY_SIZE = dip(70)
const KEY_MARGIN = dip(2)
const KEY_RADIUS = dip(4)

type FocusProps = 'ref' | 'focusableId' | 'onPress' | 'onFocus' | `nextFocus${'Up' | 'Down' | 'Left' | 'Right'}`

interface QwertyButtonProps extends Pick<FocusableViewProps, FocusProps> {
  theme: Theme
  /**
   * Caps turns only a one-character title into upper case, so "q" is drawn as "Q" but ".com" stays
   * as it is.
   */
  title?: string | undefined
  /** In key units. */
  width?: number | undefined
  /**
   * A name that is not among the known icons falls back to the title.
   */
  icon?: IconName | undefined
  isCaps?: boolean | undefined
  initialFocus?: boolean | undefined
  isSelected?: boolean | undefined
  /** Ignores presses, but can still have the focus. */
  disabled?: boolean | undefined
  /** A held OK presses the key again and again. */
  isRepeated?: boolean | undefined
  style?: StyleProp<ViewStyle>
  testId?: string | undefined
}

/** One key. With the focus it grows into its cell's margins, so its neighbours stay where they are. */
export const QwertyButton = (props: QwertyButtonProps) => {
  const { theme, title = '', width = 1, icon, isCaps, initialFocus, isSelected, disabled, ...others } = props
  // `rest` still contains the caller's `onPress` and `onFocus`. The handlers in the JSX must
  // therefore come after the spread, or a disabled key would run the caller's `onPress`.
  const { isRepeated = false, testId, ...rest } = others
  const { isFocused, handleFocus, handleBlur } = useFocusedState(props)
  // A disabled key gets `noop` instead of no handler, so the held-OK hook has a function to call
  // in either case.
  const press = (!disabled && props.onPress) || noop
  const pressHeld = useHeldOk(press, isFocused && isRepeated)
  // A disabled key with the focus keeps its dimmed text and gets an outline in place of the
  // highlight.
  const isHighlighted = isFocused && !disabled
  const backgroundColor = isSelected ? theme.btnBackgroundColorSelected : theme.btnBackgroundColorUnfocused

  return (
    <FocusableView
      {...rest}
      requestFocus={initialFocus}
      onPress={isRepeated ? pressHeld : press}
      onFocus={handleFocus}
      onBlur={handleBlur}
      style={[styles.cell, { width: BASE_FOCUSED_KEY_SIZE * width }, props.style]}
      testID={testId}
    >
      <View
        style={[
          styles.key,
          { backgroundColor },
          isSelected && { borderWidth: KEY_MARGIN, borderColor: theme.selectedColor },
          isFocused && styles.focused,
          disabled && styles.disabled,
          disabled && isFocused && styles.outlined,
        ]}
      >
        {isHighlighted && <FadeInView style={[styles.highlight, { backgroundColor: theme.btnBackgroundColor }]} />}
        {icon && icon in icons ? (
          <Icon name={icon} style={[styles.icon, !isHighlighted && styles.dimmed]} />
        ) : (
          <FastText numberOfLines={1} style={[font600(28, theme.btnTextColor), !isHighlighted && styles.dimmed]}>
            {isCaps && title.length === 1 ? title.toUpperCase() : title}
          </FastText>
        )}
      </View>
    </FocusableView>
  )
}

/**
 * Later entries of the key's style array win: `focused` removes the border of a selected key, and
 * `outlined` gives a disabled key one again.
 */
const styles = StyleSheet.create({
  cell: { height: BASE_FOCUSED_KEY_SIZE },
  key: { flex: 1, margin: KEY_MARGIN, borderRadius: KEY_RADIUS, alignItems: 'center', justifyContent: 'center' },
  focused: { margin: 0, borderWidth: 0 },
  disabled: { opacity: 0.5 },
  outlined: { borderWidth: dip(3), borderColor: COLORS.grayscale6 },
  highlight: { position: 'absolute', inset: 0, borderRadius: KEY_RADIUS },
  icon: { maxWidth: dip(38), maxHeight: dip(38) },
  dimmed: { opacity: 0.6 },
})
