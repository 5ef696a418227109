/*
 * Provides focus ids and styles for demo screens under the same export names as demoShared, but
 * with its colours written out here.
 */
import { StyleSheet } from 'react-native'
import type { FocusableId } from '../../focus/focusableId'

/**
 * Being literals, these do not follow changes to the shared COLORS.
 */
const colours = {
  darkBlue: '#242540',
  dangerColor: '#C95454',
  light40: 'rgba(255, 255, 255, 0.4)',
  dark70: 'rgba(0, 0, 0, 0.7)',
  droviLime: '#b2f905',
  mayaBlue: '#69D1FF',
}

/**
 * The prefix Demo and 2 give the group "DemoButtons" and the id "Button-2".
 */
export const getFocusableId = (prefix: string, number: number): FocusableId => ({
  group: `${prefix}Buttons`,
  id: `Button-${number}`,
})

export const sharedTextStyles = StyleSheet.create({
  title: { fontSize: 30, color: colours.dangerColor },
  buttonLabel: { fontSize: 20, color: colours.mayaBlue },
})

export const sharedContainerStyles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colours.darkBlue },
})

/**
 * The keys are shaped to be spread as props, one style per button state.
 */
export const sharedButtonStyles = StyleSheet.create({
  style: {
    width: '30%',
    height: '20%',
    margin: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colours.light40,
  },
  focusedStyle: { borderColor: colours.droviLime, borderWidth: 5 },
  disableStyle: { backgroundColor: colours.dark70 },
})
