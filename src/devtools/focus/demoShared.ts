/*
 * Holds what the focus demo screens have in common: the building of focus ids, the handling of
 * Back, and the styles of titles, containers and buttons.
 */
import { StyleSheet } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import { navigationServices } from '@/navigation/navigationServices'
import { COLORS } from '@/ui/colors'
import { styleHelpers } from '@/ui/styleHelpers'

/**
 * The prefix separates the screens: ScreenWithFocus and 1 give the group "ScreenWithFocusButtons"
 * and the id "Button-1", which cannot clash with button 1 of the modal.
 */
export const getFocusableId = (prefix: string, number: number): FocusableId => ({
  group: `${prefix}Buttons`,
  id: `Button-${number}`,
})

/** Leaves the screen whenever there is a way back. */
export const demoCustomBackHandler = (): boolean => {
  if (!navigationServices.canGoBack()) return false
  navigationServices.goBack()
  return true
}

export const sharedTextStyles = StyleSheet.create({
  title: { fontSize: 30, color: COLORS.dangerColor },
  buttonLabel: { fontSize: 20, color: COLORS.mayaBlue },
})

export const sharedContainerStyles = StyleSheet.create({
  container: { ...styleHelpers.flexOneCentered, backgroundColor: COLORS.darkBlue },
})

/**
 * The demos spread this object onto FocusableView, so its keys are prop names and cannot be
 * renamed freely.
 */
export const sharedButtonStyles = StyleSheet.create({
  style: {
    width: '30%',
    height: '20%',
    margin: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.light40,
  },
  focusedStyle: { borderColor: COLORS.droviLime, borderWidth: 5 },
  disableStyle: { backgroundColor: COLORS.dark70 },
})
