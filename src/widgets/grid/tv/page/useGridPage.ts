import type { RailStoreV2 } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useMemo } from 'react'
import type { Theme } from '@/ui/theme/Theme'
import { TOP_MENU_HEIGHT } from '../../../TopMenu/constants'
import { createGridDimensions, getGridScreenTVDefaultParams } from '../../geometry'
import { useGridScreenStyle } from './useGridScreenStyle'
import { useTopMenuFocus } from './useTopMenuFocus'
import { useTopMenuVisibility } from './useTopMenuVisibility'

interface GridPageOptions {
  store: RailStoreV2 | undefined
  theme: Theme
  /** The height of the texts under a card's image, where it isn't the usual one. */
  infoHeight?: number | undefined
  /** Loading has ended without a card, so the top menu takes the focus. */
  isEmpty: boolean
}

/** The frame of a page with a grid below the top menu. */
export const useGridPage = ({ store, theme, infoHeight, isEmpty }: GridPageOptions) => {
  const dimensions = useMemo(
    () => store && createGridDimensions(getGridScreenTVDefaultParams(store, TOP_MENU_HEIGHT, infoHeight)),
    [store, infoHeight],
  )
  const topMenuFocusHandlers = useTopMenuFocus()
  const { isMenuHidden, onScroll } = useTopMenuVisibility()

  const { onRequestFocus } = topMenuFocusHandlers
  const isScreenFocused = useIsFocused()
  useEffect(() => {
    if (isEmpty && isScreenFocused) onRequestFocus()
  }, [isEmpty, isScreenFocused, onRequestFocus])

  // Another rail starts in its first row.
  useEffect(() => store && (() => onScroll(0)), [store, onScroll])

  return {
    dimensions,
    topMenuFocusHandlers,
    isMenuHidden: isMenuHidden && !isEmpty,
    onScroll,
    screenStyles: useGridScreenStyle({ dimensions, theme }),
  }
}
