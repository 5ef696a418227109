import { UIDAPresentationTypeEnum } from '@integration'
import { useRoute } from '@react-navigation/native'
import { useEffect, useMemo, useState } from 'react'
import { removeFocusableScreenHistory } from '@/focus/focusRegistry'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isScreenInFront, isScreenOpen } from '@/parental/openedScreens'
import { COLORS } from '@/ui/colors'
import { font700 } from '@/ui/fonts'
import { PROFILE_SECTION_TITLE_SCALE } from '@/ui/textScales'
import { getSettingsTheme } from '@/ui/theme/screenThemes'
import { useHandleDigitalWizardOpen } from '../../digits/useHandleDigitalWizardOpen'
import { getMenuItems, type SettingsEntry } from '../getMenuItems'
import { askForSettingsPin } from '../parental/askForSettingsPin'
import { useSettingsPage } from '../settingsPage'
import { useSubscriptions } from '../subscriptions/useSubscriptions'

const isGuarded = (entry: SettingsEntry | undefined) => entry?.subtype === UIDAPresentationTypeEnum.parental_control

const askForSectionPin = (onSuccess: () => void): void =>
  askForSettingsPin(() => {
    // Lets the section take the focus, instead of the entry that had it before the popup.
    removeFocusableScreenHistory(Screens.ProfileScreen)
    onSuccess()
  })

interface ProfileOptions {
  /** The link of the settings page. */
  link?: string | undefined
  /** The subtype of the section to show first. */
  section?: string | undefined
}

/** For an observer. */
export const useProfileTV = ({ link, section }: ProfileOptions) => {
  useHandleDigitalWizardOpen()
  // Starts loading the subscriptions before their section is shown.
  useSubscriptions()
  const pageStore = useSettingsPage(link)
  const menuItems = useMemo(() => getMenuItems({ pageStore }), [pageStore])
  const requestedIndex = menuItems.findIndex(({ subtype }) => subtype === section)
  const [current, setCurrent] = useState({ index: Math.max(0, requestedIndex), hasPin: false })
  const { index } = current
  const currentSection = menuItems[index]
  const { key } = useRoute()
  const isInFront = isScreenInFront(key)
  const unlocked = (current.hasPin && isScreenOpen(key)) || !isGuarded(currentSection)

  useEffect(() => {
    if (requestedIndex >= 0)
      setCurrent(old => (old.index === requestedIndex ? old : { index: requestedIndex, hasPin: false }))
  }, [requestedIndex])

  useEffect(() => {
    if (unlocked || !isInFront) return
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(() => {
      // A PIN change that was under way ends, too.
      navigationServices.returnTo(Screens.ProfileScreen)
      askForSectionPin(() => setCurrent({ index, hasPin: true }))
    })
    return () => clearTimeout(timer)
  }, [unlocked, isInFront, index])

  // The next visit starts on the first section, where the remembered view would be out of place.
  useEffect(() => () => removeFocusableScreenHistory(Screens.ProfileScreen), [])

  const chooseCurrentSectionIndex = (chosen: number): void => {
    if (chosen === index) return
    if (isGuarded(menuItems[chosen])) askForSectionPin(() => setCurrent({ index: chosen, hasPin: true }))
    else setCurrent({ index: chosen, hasPin: false })
  }

  const { fontSize, backgroundColor } = getSettingsTheme()
  return {
    currentSectionIndex: index,
    chooseCurrentSectionIndex,
    menuItems,
    currentSection,
    unlocked,
    sectionTitleStyle: font700(fontSize * PROFILE_SECTION_TITLE_SCALE, COLORS.grayscale6),
    containerStyle: { backgroundColor },
  }
}
