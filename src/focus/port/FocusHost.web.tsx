/*
 * Draws the browser's counterpart of the native host, a `div` that is attached to the browser
 * focus under the layer around it. The browser focus calls back for focus, blur, press and layout,
 * and the calls go to the handlers of the latest render.
 */
import { type RefObject, use, useLayoutEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { isTV } from '@/platform/device'
import { toViewProps } from '@/platform/elementProps'
import { TouchMargin } from '@/platform/gestures/TouchMargin'
import { browserFocus } from '../browser/BrowserFocus'
import type { FocusTarget } from '../browser/FocusTarget'
import { FocusLayerContext } from '../FocusLayer'
import { type FocusHostProps, TOUCH_MARGIN } from './FocusHostProps'

/** An element that the arrows of the keyboard find. */
export const FocusHost = (props: FocusHostProps) => {
  const { ref, isDisabled = false, style, testID, children } = props
  const layer = use(FocusLayerContext)
  const latest = useLatest(props)
  const target = useRef<FocusTarget>(undefined)

  // The handlers are looked up at the time of each call. Passing them directly would detach and
  // attach the element whenever a parent renders with new functions.
  useLayoutEffect(() => {
    const attached = browserFocus.attach(ref.current as unknown as HTMLElement, layer, {
      onFocus: () => latest.current.onFocus(),
      onBlur: () => latest.current.onBlur(),
      onPress: () => latest.current.onPress(),
      onLayout: event => latest.current.onLayout?.(event),
    })
    // Kept for the effect below, which switches this same target on and off.
    target.current = attached
    return () => browserFocus.detach(attached)
  }, [ref, layer, latest])

  // Has to stay below the attaching effect: effects run in the order they are written, so on mount
  // the target exists by now.
  useLayoutEffect(() => {
    if (target.current) browserFocus.setEnabled(target.current, !isDisabled)
  }, [isDisabled])

  // Only an enabled element on a television gets a tab index, which makes a `div` focusable.
  // Elsewhere it gets a touch margin instead.
  return (
    <div
      ref={ref as unknown as RefObject<HTMLDivElement | null>}
      aria-disabled={isDisabled}
      tabIndex={isTV && !isDisabled ? 0 : undefined}
      data-testid={testID}
      {...toViewProps([styles.host, style])}
    >
      {isTV ? null : <TouchMargin size={TOUCH_MARGIN} />}
      {children}
    </div>
  )
}

const styles = StyleSheet.create({
  // Views draw their own focus. React Native's types lack this browser-only value.
  host: { cursor: 'pointer', outlineStyle: 'none' as 'solid' },
})
