/*
 * Builds the left menu's entries and moves the focus between them, the top menu and the open
 * section. Sections and fixed entries form one list, so that ids and up/down neighbours run across
 * the border, and are split again only at the end. The selected entry is announced to the top menu
 * as its lower neighbour, while the section's announcement supplies the neighbour on the right.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry, getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { useStableCallback } from '@/hooks/useStableCallback'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useBackButton } from '@/platform/back/useBackButton'
import { isLauncher } from '@/platform/device'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { restartApp } from '@/platform/restart/restartApp'
import { getIconAddress } from '@/ui/icons/iconAddress'
import { getSettingsTheme } from '@/ui/theme/screenThemes'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import { fireProfileEvent, requestTopMenuFocus } from '../focus/profileEvents'
import { useProfileEvent } from '../focus/useProfileEvent'
import type { SettingsEntry } from '../getMenuItems'
import { ProfileEventsEnum } from '../profileEnums'
import { getLeftMenuIds } from './leftMenuIds'

export interface LeftMenuProps {
  items: readonly SettingsEntry[]
  /** The index of the current section. */
  initialFocus: number
  setCurrentSectionIndex: (index: number) => void
}

// The fixed entries, below the sections.
export const LAUNCHER_SETTINGS_ID = -1
/**
 * Also selects the press action in the menu. It shows up in the focus id, as `#-2`, only if the
 * title is missing or taken.
 */
export const RESTART_ID = -2
export const LOGOUT_ID = -3

export const openLauncherSettings = () => QelAndroidLauncherLibrary?.openSettings()
export const openLogoutModal = () => navigationServices.navigate(Screens.LogoutModal)

export const useLeftMenu = ({ items, initialFocus, setCurrentSectionIndex }: LeftMenuProps) => {
  const navigation = useNavigation()
  const [nextFocusRight, setNextFocusRight] = useState<FocusableId>()
  // True until a section entry first loses the focus. After that, a change of selection no longer
  // makes a row ask for the focus.
  const [requestFocusRefresh, setRequestFocusRefresh] = useState(true)
  const focusedSectionIndex = useRef<number>(undefined)
  // Never reset, so further presses after the first don't start another restart.
  const isRestarting = useRef(false)

  // The sections are the dynamic entries.
  const dynamicItemOnPress = setCurrentSectionIndex
  const dynamicItemOnFocus = (index: number) => {
    focusedSectionIndex.current = index
  }
  const dynamicItemOnBlur = (index: number) => {
    // The next entry's focus may arrive before this blur. If 3 is already stored when entry 2
    // blurs, the 3 must stay.
    if (focusedSectionIndex.current === index) focusedSectionIndex.current = undefined
    setRequestFocusRefresh(false)
  }
  const restart = () => {
    if (!isRestarting.current) restartApp()
    isRestarting.current = true
  }

  const entries: Pick<SettingsEntry, 'id' | 'name' | 'image'>[] = [
    ...items,
    ...(isLauncher()
      ? [{ id: LAUNCHER_SETTINGS_ID, name: i18n.t('page.Settings.atvSettings'), image: getIconAddress('settings') }]
      : []),
    { id: RESTART_ID, name: i18n.t('page.Settings.restartApp') },
    { id: LOGOUT_ID, name: i18n.t('page.Settings.logout') },
  ]
  const ids = getLeftMenuIds(entries)
  const selectedId = ids[initialFocus]
  const focusSelected = () => selectedId && focusRegistry.focusById(selectedId)

  // Kept stable so that the effect below depends on the id's text alone; the id objects are new on
  // every render.
  const announce = useStableCallback(() =>
    fireProfileEvent({ key: ProfileEventsEnum.LEFT_MENU_FOUND_DEFAULT, focusableId: selectedId }),
  )
  // The top menu needs its down neighbour also when the section announces nothing.
  useEffect(() => {
    if (selectedId?.id) announce()
  }, [selectedId?.id, announce])
  useProfileEvent(ProfileEventsEnum.SECTION_BUTTON_FOUND_DEFAULT, ({ focusableId }) => {
    // Keeping the old object when the contents are equal spares a render.
    setNextFocusRight(old => (shallowObjectCompare(old, focusableId) ? old : focusableId))
    announce()
  })
  useProfileEvent(ProfileEventsEnum.REQUEST_LEFT_MENU_FOCUS, focusSelected)

  useBackButton(
    useStableCallback(() => {
      if (!navigation.isFocused()) return false
      const focused = getCurrentFocusedFocusableId()
      // With the focus outside this menu nothing is moved; the result is true only if nothing has
      // the focus.
      if (focused?.group !== FocusableGroups.profileLeftMenuItem) return !focused
      // Back climbs in two steps. With section 2 open and entry 4 focused, the first press returns
      // to entry 2, the next goes to the top menu. Fixed entries never set the ref, so they too
      // lead to the selected entry first.
      if (focusedSectionIndex.current === initialFocus) requestTopMenuFocus()
      else focusSelected()
      return true
    }),
  )

  // The first row has the top menu above it and the last has itself below. With three sections,
  // row 2 points down to row 3, the first fixed entry. The split at `items.length` relies on no
  // row being dropped; there is an id for every entry, so the check merely narrows the type.
  const rows = entries.flatMap(({ id, name, image }, index) => {
    const focusableId = ids[index]
    if (!focusableId) return []
    const selected = index === initialFocus
    const props = {
      focusableId,
      title: name,
      icon: image,
      selected,
      initialFocus: selected && requestFocusRefresh,
      nextFocusUp: ids[index - 1] ?? MENU_FOCUSABLE_CREDENTIALS,
      nextFocusDown: ids[index + 1] ?? focusableId,
    }
    return [{ id, props }]
  })
  return {
    theme: getSettingsTheme(),
    nextFocusRight,
    dynamicItems: rows.slice(0, items.length),
    fixedItems: rows.slice(items.length),
    dynamicItemOnPress,
    dynamicItemOnFocus,
    dynamicItemOnBlur,
    openLauncherSettings,
    restart,
    openLogoutModal,
  }
}
