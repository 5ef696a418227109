import { use, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { isTV } from '../../platform/device'
import { browserFocus } from '../browser/BrowserFocus'
import type { FocusTarget } from '../browser/FocusTarget'
import { StyleOverlay } from '../browser/StyleOverlay'
import { FocusLayerContext } from '../FocusLayer'
import { useLatest } from '../useLatest'
import type { FocusHostProps } from './FocusHostProps'

/** An element that the arrows of the keyboard find. */
export const FocusHost = (props: FocusHostProps) => {
  const { ref, style, focusedStyle, disableStyle, isDisabled = false, onLayout, testID, children } = props
  const layer = use(FocusLayerContext)
  const latest = useLatest(props)
  const target = useRef<FocusTarget>(undefined)
  const overlay = useRef<StyleOverlay>(undefined)
  const isShown = useRef(false)

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement
    overlay.current = new StyleOverlay(element)
    const attached = browserFocus.attach(element, layer, {
      onFocus() {
        isShown.current = latest.current.onFocus()
        if (isShown.current) overlay.current?.show(latest.current.focusedStyle)
      },
      onBlur() {
        isShown.current = false
        overlay.current?.hide()
        latest.current.onBlur()
      },
      onPress: () => latest.current.onPress(),
      onSize: hasSize => latest.current.onSize?.(hasSize),
    })
    target.current = attached
    return () => browserFocus.detach(attached)
  }, [ref, layer, latest])

  useLayoutEffect(() => {
    if (target.current) browserFocus.setEnabled(target.current, !isDisabled)
  }, [isDisabled])

  // Drawing the view anew may have written over the focused look.
  useLayoutEffect(() => {
    if (isShown.current) overlay.current?.show(focusedStyle)
  })

  return (
    <View
      ref={ref}
      aria-disabled={isDisabled}
      tabIndex={isTV && !isDisabled ? 0 : undefined}
      style={[styles.host, style, isDisabled && disableStyle]}
      onLayout={onLayout}
      testID={testID}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // Each view shows its focus itself. The types only know the outlines of devices.
  host: { cursor: 'pointer', outlineStyle: 'none' as 'solid' },
})
