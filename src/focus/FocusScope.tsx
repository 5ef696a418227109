import { type ReactNode, use, useLayoutEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useLatest } from '../hooks/useLatest'
import { addBackHandler } from '../platform/back/backButton'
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
 * The frame of a popup: while it is shown, no arrow leaves it, and when it goes, the view that had the focus
 * before has it again. One that stands outside every screen covers them all, and no Back reaches them either.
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

  // Before paint, so that the handlers of what the popup holds are newer and asked first.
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
