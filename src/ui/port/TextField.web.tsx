import { use, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { browserFocus } from '@/focus/browser/BrowserFocus'
import { FocusLayerContext } from '@/focus/FocusLayer'
import { isTV } from '@/platform/device'
import { noop } from '@/utils/noop'

const noHandlers = { onFocus: noop, onBlur: noop, onPress: noop }

/** The browser's text field, which the arrows of a television's remote control find like every button. */
export const TextField = ({ ref, ...props }: TextInputProps & { ref?: React.Ref<TextInput> | undefined }) => {
  const field = useRef<TextInput>(null)
  const layer = use(FocusLayerContext)
  const { editable = true } = props
  useImperativeHandle(ref, () => field.current as TextInput, [])

  useLayoutEffect(() => {
    if (!isTV || !editable) return
    const target = browserFocus.attach(field.current as unknown as HTMLElement, layer, noHandlers)
    return () => browserFocus.detach(target)
  }, [layer, editable])

  // On television, Enter must not blur the field: nothing else would take the focus.
  return (
    <TextInput blurOnSubmit={isTV ? false : undefined} {...props} ref={field} style={[styles.field, props.style]} />
  )
}

const styles = StyleSheet.create({
  // The field draws its own focus. React Native's types lack this browser-only value.
  field: { outlineStyle: 'none' as 'solid' },
})
