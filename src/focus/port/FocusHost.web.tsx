import { use, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { isTV } from '../../platform/device'
import { browserFocus } from '../browser/BrowserFocus'
import type { FocusTarget } from '../browser/FocusTarget'
import { FocusLayerContext } from '../FocusLayer'
import type { FocusHostProps } from './FocusHostProps'

/** An element that the arrows of the keyboard find. */
export const FocusHost = ({
  ref,
  style,
  isDisabled = false,
  onFocus,
  onBlur,
  onPress,
  onLayout,
  testID,
  children,
}: FocusHostProps) => {
  const layer = use(FocusLayerContext)
  const target = useRef<FocusTarget>(undefined)

  useLayoutEffect(() => {
    const attached = browserFocus.attach(ref.current as unknown as HTMLElement, layer)
    target.current = attached
    return () => browserFocus.detach(attached)
  }, [ref, layer])

  useLayoutEffect(() => {
    if (target.current) browserFocus.update(target.current, !isDisabled, { onFocus, onBlur, onPress })
  }, [isDisabled, onFocus, onBlur, onPress])

  return (
    <View
      ref={ref}
      role="button"
      aria-disabled={isDisabled}
      tabIndex={isTV && !isDisabled ? 0 : undefined}
      style={[styles.host, style]}
      onLayout={onLayout}
      testID={testID}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // Each view shows its focus itself.
  host: { cursor: 'pointer', outlineWidth: 0 },
})
