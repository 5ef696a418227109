/*
 * Connects the top menu of a grid page to the focus handlers of `useTopMenuFocus` and passes its
 * other props through.
 */
import { TopMenu } from '../../../TopMenu/TopMenu'
import type { TopMenuProps } from '../../../TopMenu/TopMenuProps'
import type { TopMenuFocusHandlers } from './useTopMenuFocus'

/**
 * `fallbackBackPress` is a prop of its own here: the one inside `focusHandlers` isn't read.
 */
interface GridTopMenuProps extends Pick<TopMenuProps, 'currentRouteLink' | 'isHidden' | 'fallbackBackPress'> {
  focusHandlers: TopMenuFocusHandlers
}

export const GridTopMenu = ({ focusHandlers, ...menu }: GridTopMenuProps) => (
  <TopMenu
    {...menu}
    requestMenuFocus={focusHandlers.requestFocus}
    nextFocusDown={focusHandlers.nextFocusDown}
    onMenuBlur={focusHandlers.onBlur}
  />
)
