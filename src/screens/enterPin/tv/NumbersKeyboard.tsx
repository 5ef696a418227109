import { memo, useCallback, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { DIGIT_KEY_MAPPING, rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'
import { ScaleInOut, type ScaleInOutHandle } from './ScaleInOut'

type Key = number | 'delete'

/** In the order of the layout. A direction that isn't named is left to the platform. */
const KEYS: { key: Key; up?: Key; down?: Key; left?: Key; right?: Key }[] = [
  { key: 1, up: 1, left: 1 },
  { key: 2, up: 2 },
  { key: 3, up: 3, right: 3 },
  { key: 4, left: 4 },
  { key: 5, up: 2, down: 8, left: 4, right: 6 },
  { key: 6, right: 6 },
  { key: 7, left: 7 },
  { key: 8, down: 'delete' },
  { key: 9, down: 'delete', right: 9 },
  { key: 0, down: 0, left: 0 },
  { key: 'delete', up: 8, down: 'delete', right: 'delete' },
]
const FIRST_FOCUS: Key = 5

const REMOTE_DIGIT_KEYS = new Map<Key, number>([...DIGIT_KEY_MAPPING].map(([code, digit]) => [digit, code]))

const idOf = (key: Key) => ({ group: FocusableGroups.codeBoxButtons, id: `numeric_${key}` })
const targetOf = (key: Key | undefined) => (key === undefined ? undefined : idOf(key))

interface NumbersKeyboardProps {
  theme: Theme
  onNumberPress: (digit: number) => void
  onDelete: () => void
}

const KeypadKey = ({ entry, theme, onNumberPress, onDelete }: NumbersKeyboardProps & { entry: (typeof KEYS)[0] }) => {
  const { key } = entry
  const isDelete = key === 'delete'
  const pulse = useRef<ScaleInOutHandle>(null)
  const press = useCallback(() => {
    pulse.current?.animate()
    if (key === 'delete') onDelete()
    else onNumberPress(key)
  }, [key, onNumberPress, onDelete])
  useFocusHandleRCU(REMOTE_DIGIT_KEYS.get(key) ?? rcuKeys.RCU_BACKSPACE_KEY, press, {
    event: isDelete ? 'KeyDown' : undefined,
  })

  return (
    <ScaleInOut ref={pulse} toScale={1.1} duration={75}>
      <ButtonV2
        theme={theme}
        title={isDelete ? undefined : String(key)}
        iconName={isDelete ? 'removePin' : undefined}
        textStyle={isDrovi() && styles.droviText}
        iconStyle={isDrovi() && styles.droviIcon}
        containerStyle={isDelete ? styles.deleteKey : styles.digitKey}
        shadowProps={[styles.shadow, { shadowColor: theme.btnBackgroundColor }]}
        focusableId={idOf(key)}
        requestFocus={key === FIRST_FOCUS}
        nextFocusUp={targetOf(entry.up)}
        nextFocusDown={targetOf(entry.down)}
        nextFocusLeft={targetOf(entry.left)}
        nextFocusRight={targetOf(entry.right)}
        onPress={press}
        testID={idOf(key).id}
      />
    </ScaleInOut>
  )
}

/** The keypad on screen. While its screen is in front, the remote control's digits and backspace press its keys. */
export const NumbersKeyboard = memo((props: NumbersKeyboardProps) => (
  <View style={styles.keypad}>
    {KEYS.map(entry => (
      <KeypadKey key={entry.key} entry={entry} {...props} />
    ))}
  </View>
))

const styles = StyleSheet.create({
  keypad: {
    height: dip(268),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignContent: 'space-between',
  },
  digitKey: { width: dip(220), height: dip(64) },
  deleteKey: { width: dip(444), height: dip(64) },
  shadow: { shadowOffset: { width: 0, height: dip(8) }, shadowOpacity: 0.25, shadowRadius: dip(5) },
  droviText: { color: COLORS.droviNavyBlue },
  droviIcon: { tintColor: COLORS.droviNavyBlue },
})
