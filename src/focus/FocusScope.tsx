import { type ReactNode, use, useLayoutEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { FocusLayerContext } from './FocusLayer'
import { focusRegistry } from './focusRegistry'
import { FocusTrap } from './port/FocusTrap'

interface FocusScopeProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * The frame of a popup: while it is shown, no arrow leaves it, and when it goes, the view that had the focus
 * before has it again. One that stands outside every screen covers them all.
 */
export const FocusScope = ({ style, children }: FocusScopeProps) => {
  const outer = use(FocusLayerContext)
  const [layer] = useState(() => ({ screen: outer?.screen ?? focusRegistry.createScreenKey('FocusScope') }))
  const isCover = !outer

  useLayoutEffect(() => {
    if (isCover) return focusRegistry.coverScreens(layer.screen)
    return focusRegistry.openPopup(layer)
  }, [layer, isCover])

  return (
    <FocusLayerContext value={layer}>
      <FocusTrap style={style}>{children}</FocusTrap>
    </FocusLayerContext>
  )
}
