/*
 * Shows the platform's age selector on its own with sample ages. The choice is held in this
 * component's state, so it starts at '0' again each time the screen is mounted.
 */
import { useState } from 'react'
import { isTV } from '@/platform/device'
import { AgeRestrictionPicker } from '@/screens/profile/parental/mobile/AgeRestrictionPicker'
import { AgeRestrictionSelect } from '@/screens/profile/parental/tv/AgeRestrictionSelect'
import { devtoolsTheme, TV_FONT_SIZE } from '../frame/devtoolsTheme'

/**
 * Must include '0', the initial state below, or no age would be selected at the start.
 */
const AGES = ['0', '7', '13', '15']
/**
 * Television gets a copy with the larger font, so the shared theme object stays unchanged.
 */
const theme = isTV ? { ...devtoolsTheme, fontSize: TV_FONT_SIZE } : devtoolsTheme

const AgeRestrictionSelectDevtools = () => {
  // The selected age takes the first focus.
  const [age, setAge] = useState('0')
  // The television's selector is too wide for a phone.
  const Selector = isTV ? AgeRestrictionSelect : AgeRestrictionPicker
  return <Selector ages={AGES} value={age} setValue={setAge} requestFocusEnabled theme={theme} />
}

export {
  AgeRestrictionSelectDevtools as AgeRestrictionSelectDevtoolsMobile,
  AgeRestrictionSelectDevtools as AgeRestrictionSelectDevtoolsTV,
}
