/*
 * Turns a key's description and its place in the grid into what its button needs: label or icon,
 * focus targets, press handler and styles. Focus is kept as local state, so moving it changes only
 * the key left and the key entered. The focus manager decides where the focus goes next, while
 * `onPress` carries the typed value out.
 */
import { useState } from 'react'
import { useHeldOk } from '@/focus/keys/useHeldOk'
import { font600 } from '@/ui/fonts'
import { SEARCH_KEYBOARD_TEXT_SCALE } from '@/ui/textScales'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'
import { BASE_UNFOCUSED_KEY_SIZE, ICON_FOCUSED_SCALE_SIZE, KEY_FOCUSED_SCALE_SIZE, KEY_MARGIN } from '../constants'
import {
  createKeyboardKeyFocusableId,
  getIconName,
  getKeyboardKeyLabel,
  isIconLabel,
  KEYBOARD_DEFAULT_COLUMN_INDEX,
  KEYBOARD_DEFAULT_ROW_INDEX,
  type SearchKey,
  SpecialSearchKeyEnum,
} from './keys'
import type { KeyboardFocusManager } from './useKeyboardFocus'

const UNFOCUSED_OPACITY = 0.6

export interface KeyboardButtonProps {
  item: SearchKey
  theme: Theme
  rowIndex: number
  colIndex: number
  numberOfRows: number
  rowLength: number
  keyboardFocusManager: KeyboardFocusManager
  onPress: (value: string) => void
}

/**
 * A key of width 3 gets three key sizes and four margins, as much as three single keys take with
 * the gaps between them.
 */
const getKeyWidth = ({ width = 1 }: SearchKey) =>
  BASE_UNFOCUSED_KEY_SIZE * width + (width > 1 ? KEY_MARGIN * (width + 1) : 0)

export const useKeyboardButton = (props: KeyboardButtonProps) => {
  const { item, theme, rowIndex, colIndex, keyboardFocusManager: focus } = props
  const [isFocused, setIsFocused] = useState(false)
  const label = getKeyboardKeyLabel(item)
  const iconName = isIconLabel(label) ? getIconName(label) : undefined
  // An icon key enters its icon name, so `image_space` sends `keyboardSpace`, which the text
  // handling turns into a blank. A letter sends its label.
  const press = () => props.onPress(iconName ?? label)
  const isDelete = iconName === SpecialSearchKeyEnum.backspace
  // The hook is called for every key to keep the hook order, but only the focused delete key
  // passes true.
  const pressHeld = useHeldOk(press, isFocused && isDelete)
  // Row 1, column 0: on the basic layout that is the letter g.
  const isDefault = rowIndex === KEYBOARD_DEFAULT_ROW_INDEX && colIndex === KEYBOARD_DEFAULT_COLUMN_INDEX
  const focusedScale = iconName ? ICON_FOCUSED_SCALE_SIZE : KEY_FOCUSED_SCALE_SIZE
  const opacity = isFocused || isDrovi() ? 1 : UNFOCUSED_OPACITY

  return {
    label,
    iconName,
    focusable: {
      focusableId: createKeyboardKeyFocusableId(item),
      requestFocus: isDefault && focus.requestFocusOnDefault,
      nextFocusRight: focus.getNextFocusRight(colIndex, props.rowLength),
      nextFocusLeft: focus.getNextFocusLeft(rowIndex, colIndex),
      nextFocusUp: focus.getNextFocusUp(rowIndex, colIndex),
      nextFocusDown: focus.getNextFocusDown(rowIndex, colIndex, props.numberOfRows),
      onFocus: () => {
        // The manager's callback is optional, and it hears of the focus before this key restyles
        // itself.
        focus.onFocus?.()
        setIsFocused(true)
      },
      onBlur: () => setIsFocused(false),
      onPress: isDelete ? pressHeld : press,
    },
    keyStyle: {
      width: getKeyWidth(item),
      backgroundColor: isFocused ? theme.btnBackgroundColor : theme.btnBackgroundColorUnfocused,
      transform: [{ scale: isFocused ? focusedScale : 1 }],
    },
    labelStyle: { ...font600(theme.btnFontSize * SEARCH_KEYBOARD_TEXT_SCALE, theme.btnTextColor), opacity },
    iconStyle: { tintColor: theme.btnTextColor, opacity },
  }
}
