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
    // Coming to the front and leaving it doesn't draw the screen again.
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

/** The same, and coming back the viewer finds the focus where it was. */
export const withFocusHistory = <Props extends object>(
  Screen: ComponentType<Props>,
  screenName: string,
  options?: FocusWrapperOptions,
): ComponentType<Props> => baseFocusWrapper(Screen, { screenName, isHistoryEnabled: true, options })
