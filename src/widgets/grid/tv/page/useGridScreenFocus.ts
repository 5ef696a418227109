import { useNavigation } from '@react-navigation/native'
import { useStableCallback } from '@/hooks/useStableCallback'
import { navigationServices } from '@/navigation/navigationServices'
import { useBackButton } from '@/platform/back/useBackButton'
import type { GridFocusManager } from '../GridFocusManager'
import { type GridFocusOptions, useGridFocus } from '../useGridFocus'
import type { TopMenuFocusHandlers } from './useTopMenuFocus'

export interface GridPagePlacement {
  /** The page is an entry of the top menu. */
  isMenuItem?: boolean | undefined
  topMenuFocusHandlers: TopMenuFocusHandlers
}

/** Back on the first card leads to the top menu or the previous screen. The grid handles it on other cards. */
export const useGridScreenBackHandler = (options: GridPagePlacement & { gridFocusManager: GridFocusManager }): void => {
  const { topMenuFocusHandlers, isMenuItem, gridFocusManager } = options
  const navigation = useNavigation()
  const onBack = useStableCallback(() => {
    if (!navigation.isFocused() || !gridFocusManager.isFocused || gridFocusManager.focusedItemIndex !== 0) return false
    if (isMenuItem) topMenuFocusHandlers.onRequestFocus()
    else navigationServices.goBack()
    return true
  })
  useBackButton(onBack)
}

export const useGridScreenFocus = ({
  isMenuItem,
  topMenuFocusHandlers,
  ...grid
}: GridPagePlacement & Omit<GridFocusOptions, 'onRequestFocusFromTopMenu'>) => {
  const { gridFocusManager } = useGridFocus({ ...grid, onRequestFocusFromTopMenu: topMenuFocusHandlers.onRequestFocus })
  useGridScreenBackHandler({ topMenuFocusHandlers, isMenuItem, gridFocusManager })
  return { gridFocusManager }
}
