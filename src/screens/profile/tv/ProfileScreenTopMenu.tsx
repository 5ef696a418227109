/*
 * Connects the top menu with the settings below it. Events from the profile tell it which left
 * menu entry lies below and when to take the focus; a move down on tvOS is passed on to the left
 * menu.
 */
import { useCallback, useState } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { TopMenu } from '@/widgets/TopMenu/TopMenu'
import type { TopMenuProps } from '@/widgets/TopMenu/TopMenuProps'
import { requestLeftMenuFocus } from '../focus/profileEvents'
import { useProfileEvent } from '../focus/useProfileEvent'
import { useTVOSFocusHelper } from '../focus/useTVOSFocusHelper'
import { ProfileEventsEnum } from '../profileEnums'

export const useProfileScreenTopMenu = () => {
  // Has to fall back to false on blur, or a second request would change nothing in the state.
  const [requestMenuFocus, setRequestMenuFocus] = useState(false)
  const [nextFocusDown, setNextFocusDown] = useState<FocusableId>()
  const onMenuBlur = useCallback(() => setRequestMenuFocus(false), [])

  useProfileEvent(ProfileEventsEnum.LEFT_MENU_FOUND_DEFAULT, event => setNextFocusDown(event.focusableId))
  useProfileEvent(ProfileEventsEnum.REQUEST_TOP_MENU_FOCUS, () => setRequestMenuFocus(true))
  useTVOSFocusHelper({
    handleDownFocus: () => {
      // A move down that starts outside the top menu is left alone.
      if (getCurrentFocusedFocusableId()?.group !== FocusableGroups.menu) return
      requestLeftMenuFocus()
      onMenuBlur()
    },
  })
  return { requestMenuFocus, nextFocusDown, onMenuBlur }
}

/**
 * The hook's values are spread last and win over props of the same name.
 */
export const ProfileScreenTopMenu = (props: TopMenuProps) => (
  <TopMenu {...props} {...useProfileScreenTopMenu()} withoutGradient />
)
