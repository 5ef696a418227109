import { type ReactNode, use, useLayoutEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { addBackHandler } from '@/platform/back/backButton'
import { FocusLayerContext } from './FocusLayer'
import { focusRegistry } from './focusRegistry'
import { FocusTrap } from './port/FocusTrap'

interface FocusScopeProps {
  /** Back closes the popup, unless something lies over it. */
  onRequestClose?: (() => void) | undefined
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * Wraps a popup: arrows can't leave it, and when it unmounts the focus returns to where it was. Rendered outside all
 * screens, it covers them all and keeps Back from them.
 */
export const FocusScope = ({ onRequestClose, style, children }: FocusScopeProps) => {
  const outer = use(FocusLayerContext)
  const [layer] = useState(() => ({ screen: outer?.screen ?? focusRegistry.createScreenKey('FocusScope') }))
  const isCover = !outer
  const close = useLatest(onRequestClose)

  useLayoutEffect(
    () => (isCover ? focusRegistry.coverScreens(layer.screen) : focusRegistry.openPopup(layer)),
    [layer, isCover],
  )

  // A layout effect, so that the Back handlers of the popup's children are added later and asked first.
  useLayoutEffect(
    () =>
      addBackHandler(() => {
        if (!close.current || !focusRegistry.isInFront(layer)) return isCover
        close.current()
        return true
      }),
    [layer, isCover, close],
  )

  return (
    <FocusLayerContext value={layer}>
      <FocusTrap style={style}>{children}</FocusTrap>
    </FocusLayerContext>
  )
}
