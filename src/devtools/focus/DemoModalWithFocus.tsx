/*
 * Draws three focusable buttons in a popup container to try out the focus inside a modal. Their up
 * and down neighbours are set explicitly and form a ring, so the focus has a target at both ends.
 * Labels and actions are looked up by button number.
 */
import { StyleSheet, Text, View } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { withFocus } from '@/focus/withFocus'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import {
  demoCustomBackHandler,
  getFocusableId,
  sharedButtonStyles,
  sharedContainerStyles,
  sharedTextStyles,
} from './demoShared'

const PREFIX = 'ModalWithFocus'
/**
 * Has to match the numbers listed in the view. With 3, up from button 1 tests 0 < 1 and leads to
 * 3, and down from button 3 tests 4 > 3 and leads to 1.
 */
const ELEMENTS = 3

/**
 * Buttons 2 and 3 have no entry here or in actions, so they are blank and do nothing when pressed,
 * but still take part in the ring.
 */
const labels: Record<number, string> = { 1: 'Go back' }
const actions: Record<number, () => void> = { 1: () => navigationServices.goBack() }

/** Up from the first element leads to the last one, and down from the last to the first. */
const getNextFocus = (number: number) => ({
  nextFocusUp: getFocusableId(PREFIX, number - 1 < 1 ? ELEMENTS : number - 1),
  nextFocusDown: getFocusableId(PREFIX, number + 1 > ELEMENTS ? 1 : number + 1),
})

const ModalWithFocus = () => (
  <PopupContainerNoModal theme={getRootTheme()} style={sharedContainerStyles.container}>
    <View style={[sharedContainerStyles.container, styles.column]}>
      <Text style={sharedTextStyles.title}>{PREFIX}</Text>
      {[1, 2, 3].map(number => (
        <FocusableView
          key={number}
          {...sharedButtonStyles}
          {...getNextFocus(number)}
          focusableId={getFocusableId(PREFIX, number)}
          requestFocus={number === 1}
          onPress={actions[number]}
        >
          <Text style={sharedTextStyles.buttonLabel}>{labels[number]}</Text>
        </FocusableView>
      ))}
    </View>
  </PopupContainerNoModal>
)

export const DemoModalWithFocus = withFocus(ModalWithFocus, Screens.DemoModalWithFocus, {
  customBackHandler: demoCustomBackHandler,
  isModal: true,
})

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch' },
})
