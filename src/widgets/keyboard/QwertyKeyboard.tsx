/*
 * Draws the rows of keys that `useKeyboardManager` prepares and sends each press back to it,
 * either as the key's action or as text with a location. The outer observer runs the manager, and
 * the memoised `Keys` turns its result into buttons. The location strings link the parts: they
 * identify Next, the initial key and the keys that arrows wrap to.
 */
import { observer } from 'mobx-react-lite'
import { memo, useState } from 'react'
import { View } from 'react-native'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { toLocation } from './getLocations'
import { keyboards } from './keyboards'
import { getFocusTargets, toKeyFocusableId } from './keyFocus'
import { findVariant } from './keyRows'
import { QwertyButton } from './QwertyButton'
import { BACKSPACE_KEY, CAPS_KEY, type DrawnKey, type KeyAction } from './QwertyKey'
import type { QwertyKeyboardProps } from './QwertyKeyboardProps'
import { useKeyboardManager } from './useKeyboardManager'

/**
 * Keys without an entry here use their text as the test id.
 */
const TEST_IDS: Partial<Record<KeyAction, string>> = { prev: 'signInPrevButton', next: 'signInNextButton' }

type KeysProps = ReturnType<typeof useKeyboardManager> & Pick<QwertyKeyboardProps, 'disabled'>

const Keys = memo((props: KeysProps) => {
  const { fullKeyboardLayoutData: rows, prefix, diacritics, isCaps, actions, onKeyPressed, onKeyFocused } = props
  // Read once per mount, so a later change of the root theme does not reach keys that are already
  // drawn.
  const [theme] = useState(getRootTheme)
  // Kept: another layout's centre key would take the focus from the switch that was pressed.
  const [initialKeyId] = useState(
    () => props.buttonsRefsByIndex.get(props.centerOfKeyboardIndex ?? props.prevButtonRefIndex ?? '')?.id,
  )
  const grid = { ...props, rows }

  const renderKey = (key: DrawnKey, rowIndex: number, columnIndex: number) => {
    const { action } = key
    // The fourth key of the third row is `btn0[2][3]` while letters are shown.
    const location = toLocation(prefix, rowIndex, columnIndex)
    const variant = findVariant(rows, rowIndex, columnIndex, diacritics)
    // A variant takes the place of the key's own text, both on the button and in what a press
    // sends. Such a key is drawn as selected, and it has neither a focus handler nor arrow targets
    // of its own.
    const text = variant ?? key.text
    return (
      <QwertyButton
        key={key.id}
        focusableId={toKeyFocusableId(key.id)}
        theme={theme}
        title={text}
        width={key.width}
        icon={key.icon}
        style={key.style}
        isCaps={isCaps}
        initialFocus={key.id === initialKeyId}
        isSelected={variant !== undefined || (isCaps && text === CAPS_KEY)}
        isRepeated={text === BACKSPACE_KEY}
        disabled={location === props.nextButtonRefIndex ? props.nextDisabled : props.disabled}
        onPress={action ? actions[action] : () => onKeyPressed({ text }, location)}
        onFocus={variant ? undefined : () => onKeyFocused(key)}
        testId={(action && TEST_IDS[action]) ?? text}
        {...(variant ? undefined : getFocusTargets(grid, key, rowIndex, columnIndex))}
      />
    )
  }

  // Each row is keyed by the id of its first key, so its views survive a change of layout as long
  // as that id stays. An empty row falls back to its index.
  return (
    <View testID="qwertyKeyboard">
      {rows.map((row, rowIndex) => (
        <View key={row[0]?.id ?? rowIndex} style={styleHelpers.inline}>
          {row.map((key, columnIndex) => renderKey(key, rowIndex, columnIndex))}
        </View>
      ))}
    </View>
  )
})

/** The television's on-screen keyboard for e-mail addresses and passwords. The screen owns the text. */
export const QwertyKeyboard = observer((props: QwertyKeyboardProps) => {
  const manager = useKeyboardManager(props)
  // A layout that arrives late mounts the keys anew, which puts the focus on its centre key.
  const hasLayout = keyboards.languages[0]?.layout !== undefined
  // The change from "false" to "true" also discards the state kept in `Keys`, so the initial key
  // is chosen again from the new layout.
  return <Keys key={String(hasLayout)} {...manager} disabled={props.disabled} />
})
