import { type ComponentType, useMemo, useState } from 'react'
import { FocusLayerContext } from './FocusLayer'
import type { FocusWrapperOptions } from './FocusWrapperOptions'
import { focusRegistry } from './focusRegistry'
import { useWithFocus } from './useWithFocus'

interface FocusWrapping {
  screenName: string
  isHistoryEnabled: boolean
  options?: FocusWrapperOptions | undefined
}

export const baseFocusWrapper = <Props extends object>(
  Screen: ComponentType<Props>,
  { screenName, isHistoryEnabled, options }: FocusWrapping,
): ComponentType<Props> => {
  const ScreenWithFocus = (props: Props) => {
    const [layer] = useState(() => ({ screen: focusRegistry.createScreenKey(screenName) }))
    useWithFocus({ screenName: layer.screen, isHistoryEnabled, options })
    // Memoised, so that gaining or losing navigation focus doesn't re-render the screen.
    const screen = useMemo(() => <Screen {...props} />, [props])
    return <FocusLayerContext value={layer}>{screen}</FocusLayerContext>
  }
  return ScreenWithFocus
}

/** Joins a screen to the focus system: it starts from its default element at every visit. */
export const withFocus = <Props extends object>(
  Screen: ComponentType<Props>,
  screenName: string,
  options?: FocusWrapperOptions,
): ComponentType<Props> => baseFocusWrapper(Screen, { screenName, isHistoryEnabled: false, options })

/** Like `withFocus`, but restores the last focused view when the viewer returns. */
export const withFocusHistory = <Props extends object>(
  Screen: ComponentType<Props>,
  screenName: string,
  options?: FocusWrapperOptions,
): ComponentType<Props> => baseFocusWrapper(Screen, { screenName, isHistoryEnabled: true, options })
