/*
 * Connects the shared top menu to the page beneath it. The focus manager from useBaseScreenFocus
 * brings in the id of the page's first focus, and the hook turns that into the menu's way down,
 * its default focus and its Back action.
 */
import { memo, useState } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { leaveScreen } from '@/navigation/leaveScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { type ScreenFocusManager, useTopMenuFocusRequest } from '@/widgets/TopMenu/screenFocusManager'
import { TopMenu } from '@/widgets/TopMenu/TopMenu'
import type { TopMenuProps } from '@/widgets/TopMenu/TopMenuProps'
import { focusPageStart } from './focusPageStart'

export interface TopMenuFocusManager extends ScreenFocusManager {
  /**
   * Undefined until the inline player or the rails have reported it.
   */
  firstRequestedFocusId: FocusableId | undefined
}

export const useBaseScreenTopMenu = (topMenuFocusManager: TopMenuFocusManager) => {
  // React calls the function on the first render only, so the answer holds for as long as the menu
  // is mounted.
  const [canGoBack] = useState(navigationServices.canGoBack)
  return {
    ...useTopMenuFocusRequest(topMenuFocusManager),
    requestDefaultFocus: () => focusPageStart(topMenuFocusManager.firstRequestedFocusId),
    nextFocusDown: topMenuFocusManager.firstRequestedFocusId,
    fallbackBackPress: canGoBack ? leaveScreen : undefined,
  }
}

interface BaseScreenTopMenuProps extends TopMenuProps {
  topMenuFocusManager: TopMenuFocusManager
}

export const BaseScreenTopMenu = memo(({ topMenuFocusManager, ...props }: BaseScreenTopMenuProps) => (
  <TopMenu {...props} {...useBaseScreenTopMenu(topMenuFocusManager)} />
))
