/*
 * Draws the on-screen keys from the layout rows it is given and passes every key the same theme,
 * press handler and focus manager. Each button also gets its row and column, from which the focus
 * manager works out edges.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { styleHelpers } from '@/ui/styleHelpers'
import { KeyboardButton } from './KeyboardButton'
import { getKeyboardKeyLabel, KeyboardTypeEnum, type SearchKeyboards } from './keys'
import type { KeyboardButtonProps } from './useKeyboardButton'
import { useNumKeyHandle } from './useNumKeyHandle'

interface KeyboardProps extends Pick<KeyboardButtonProps, 'theme' | 'onPress' | 'keyboardFocusManager'> {
  /** Only `search` has keys. */
  type: KeyboardTypeEnum
  keyboards: SearchKeyboards | undefined
}

/** Memoised: typing renders no key. */
export const Keyboard = memo(({ type, keyboards, ...button }: KeyboardProps) => {
  // Hooks must run on each render, so this stands before the early return. Typed digits and
  // backspace therefore work even while no keys are drawn.
  useNumKeyHandle(button.onPress)
  if (!keyboards || type !== KeyboardTypeEnum.search) return null

  // Labels double as React keys, so no two keys of a row may share one.
  const rows = keyboards.search
  return (
    <RenderProbe id="Keyboard">
      {rows.map((row, rowIndex) => (
        <View key={row.map(getKeyboardKeyLabel).join()} style={styleHelpers.inline}>
          {row.map((item, colIndex) => (
            <KeyboardButton
              key={getKeyboardKeyLabel(item)}
              {...button}
              {...{ item, rowIndex, colIndex }}
              numberOfRows={rows.length}
              rowLength={row.length}
            />
          ))}
        </View>
      ))}
    </RenderProbe>
  )
})
