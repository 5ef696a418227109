import { useEffect, useMemo, useState } from 'react'
import { UIDAPresentationTypeEnum } from '../../../../integration'
import { removeFocusableScreenHistory } from '../../../focus/focusRegistry'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { AccessSubType } from '../../../parental/pinConstants'
import { AgeCheckResult, runWithParentalCheck } from '../../../parental/runWithParentalCheck'
import { COLORS } from '../../../ui/colors'
import { font700 } from '../../../ui/fonts'
import { PROFILE_SECTION_TITLE_SCALE } from '../../../ui/textScales'
import { getSettingsTheme } from '../../../ui/theme/screenThemes'
import { useHandleDigitalWizardOpen } from '../../digits/useHandleDigitalWizardOpen'
import { getMenuItems, type SettingsEntry } from '../getMenuItems'
import { useLockOnBackground } from '../parental/useLockOnBackground'
import { useSettingsPage } from '../settingsPage'
import { useSubscriptions } from '../subscriptions/useSubscriptions'

const isGuarded = (entry: SettingsEntry | undefined) => entry?.subtype === UIDAPresentationTypeEnum.parental_control

const askForSettingsPin = (onSuccess: () => void): void =>
  runWithParentalCheck({
    // Without data: this PIN opens the section and unlocks no content.
    runOnCondition: () => ({ checkRequired: true }),
    subType: AccessSubType.Settings,
    onBackPressed: navigationServices.goBack,
    onParentalCheckEnd: result => {
      // Lets the section take the focus, instead of the entry that had it before the popup.
      removeFocusableScreenHistory(Screens.ProfileScreen)
      if (result === AgeCheckResult.Successful) onSuccess()
    },
  })

interface ProfileOptions {
  /** The link of the settings page. */
  link?: string | undefined
  /** The subtype of the section to show first. */
  section?: string | undefined
}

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
  const unlocked = current.hasPin || !isGuarded(currentSection)

  useEffect(() => {
    if (requestedIndex >= 0)
      setCurrent(old => (old.index === requestedIndex ? old : { index: requestedIndex, hasPin: false }))
  }, [requestedIndex])

  useEffect(() => {
    if (unlocked) return
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(() => askForSettingsPin(() => setCurrent({ index, hasPin: true })))
    return () => clearTimeout(timer)
  }, [unlocked, index])

  useLockOnBackground(() => setCurrent(({ index }) => ({ index, hasPin: false })), current.hasPin)

  // The next visit starts on the first section, where the remembered view would be out of place.
  useEffect(() => () => removeFocusableScreenHistory(Screens.ProfileScreen), [])

  const chooseCurrentSectionIndex = (chosen: number): void => {
    if (chosen === index) return
    if (isGuarded(menuItems[chosen])) askForSettingsPin(() => setCurrent({ index: chosen, hasPin: true }))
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
