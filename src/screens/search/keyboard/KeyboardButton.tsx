/*
 * Draws one key of the search keyboard as an icon or a letter. All state and behaviour come from
 * `useKeyboardButton`, and what is left here is the fixed shape that its focus-dependent styles
 * are laid over.
 */
import { StyleSheet } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { Icon } from '@/ui/icons/Icon'
import { BASE_UNFOCUSED_KEY_SIZE, KEY_MARGIN } from '../constants'
import { type KeyboardButtonProps, useKeyboardButton } from './useKeyboardButton'

export const KeyboardButton = (props: KeyboardButtonProps) => {
  const { label, iconName, focusable, keyStyle, labelStyle, iconStyle } = useKeyboardButton(props)
  // The test id prefers the icon's name, so the key labelled `image_delete` is found as
  // `searchKey-keyboardBackspace`.
  return (
    <RenderProbe id="KeyboardButton">
      <FocusableView {...focusable} style={[styles.key, keyStyle]} testID={`searchKey-${iconName ?? label}`}>
        {iconName ? <Icon name={iconName} style={iconStyle} /> : <FastText style={labelStyle}>{label}</FastText>}
      </FocusableView>
    </RenderProbe>
  )
}

/**
 * No width here: it depends on the key and comes with `keyStyle`.
 */
const styles = StyleSheet.create({
  key: {
    height: BASE_UNFOCUSED_KEY_SIZE,
    margin: KEY_MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: dip(4),
  },
})
