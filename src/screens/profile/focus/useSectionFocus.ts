import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry, getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { useStableCallback } from '@/hooks/useStableCallback'
import { useBackButton } from '@/platform/back/useBackButton'
import { ProfileEventsEnum } from '../profileEnums'
import { announceSectionDefault, requestLeftMenuFocus } from './profileEvents'
import { useProfileEvent } from './useProfileEvent'
import { useTVOSFocusHelper } from './useTVOSFocusHelper'

interface SectionFocus {
  /** Where right from the left menu leads. */
  defaultId: FocusableId
  /** The section's focus groups; by default that of `defaultId`. */
  groups?: readonly string[]
  /** For a list with a highlight of its own: moves it to the start, and returns false if it is there already. */
  rewind?: () => boolean
  /** Left moves within the section, so on Apple TV it doesn't lead to the menu from everywhere. */
  hasOwnLeftKey?: boolean
  /** The default is announced when this turns true. */
  isReady?: boolean
}

/** Connects a television section to the left menu. Returns the left neighbour of its leftmost elements. */
export const useSectionFocus = (section: SectionFocus): FocusableId | undefined => {
  const { defaultId, groups = [defaultId.group], rewind, hasOwnLeftKey = false, isReady = true } = section
  const { group, id } = defaultId
  const navigation = useNavigation()
  const [nextFocusLeft, setNextFocusLeft] = useState<FocusableId>()

  const getFocused = () => (navigation.isFocused() ? getCurrentFocusedFocusableId() : undefined)
  const hasFocus = () => groups.includes(getFocused()?.group ?? '')
  const focusDefault = () => focusRegistry.focusById(defaultId)

  useProfileEvent(ProfileEventsEnum.LEFT_MENU_FOUND_DEFAULT, event => setNextFocusLeft(event.focusableId))
  useProfileEvent(ProfileEventsEnum.REQUEST_RIGHT_SECTION_FOCUS, focusDefault)
  useEffect(() => {
    if (isReady) announceSectionDefault({ group, id })
  }, [group, id, isReady])

  useBackButton(
    useStableCallback(() => {
      if (!hasFocus()) return false
      const isOnDefault = getFocused()?.group === group && getFocused()?.id === id
      const hasMoved = isOnDefault ? rewind?.() : focusDefault()
      if (hasMoved) return true
      requestLeftMenuFocus()
      // Outside the profile no menu has answered, and Back is the screen's.
      return nextFocusLeft !== undefined
    }),
  )

  useTVOSFocusHelper({
    handleRightFocus: () => {
      if (getFocused()?.group === FocusableGroups.profileLeftMenuItem) focusDefault()
    },
    handleLeftFocus: () => {
      if (hasFocus() && !hasOwnLeftKey) requestLeftMenuFocus()
    },
  })
  return nextFocusLeft
}
