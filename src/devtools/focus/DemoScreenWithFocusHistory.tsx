/*
 * Starting point of the focus demo: its buttons open the plain focus screen and the modal, so that
 * the focus can be watched on the way back. The first button requests the focus only until it has
 * received it once. Buttons 1 and 3 lead to the same screen, which makes it visible which of them
 * has the focus after returning.
 */
import { useCallback, useState } from 'react'
import { Text, View } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { withFocusHistory } from '@/focus/withFocus'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import {
  demoCustomBackHandler,
  getFocusableId,
  sharedButtonStyles,
  sharedContainerStyles,
  sharedTextStyles,
} from './demoShared'

const PREFIX = 'ScreenWithFocusHistory'

const openScreenWithFocus = () => navigationServices.navigate(Screens.DemoScreenWithFocus)
const openModal = () => navigationServices.navigate(Screens.DemoModalWithFocus)

const ScreenWithFocusHistory = () => {
  // If this stayed true, button 1 would go on requesting the focus even after the user had left
  // through button 2 or 3.
  const [isFirstFocusAwaited, setIsFirstFocusAwaited] = useState(true)
  // Runs on every focus of button 1; setting false again changes nothing.
  const endFirstFocus = useCallback(() => setIsFirstFocusAwaited(false), [])

  return (
    <View style={sharedContainerStyles.container}>
      <Text style={sharedTextStyles.title}>{PREFIX}</Text>
      <FocusableView
        {...sharedButtonStyles}
        focusableId={getFocusableId(PREFIX, 1)}
        requestFocus={isFirstFocusAwaited}
        nextFocusUp={getFocusableId(PREFIX, 3)}
        onFocus={endFirstFocus}
        onPress={openScreenWithFocus}
      >
        <Text style={sharedTextStyles.buttonLabel}>Navigate to ScreenWithFocus</Text>
      </FocusableView>
      <FocusableView {...sharedButtonStyles} focusableId={getFocusableId(PREFIX, 2)} onPress={openModal}>
        <Text style={sharedTextStyles.buttonLabel}>Open modal</Text>
      </FocusableView>
      <FocusableView
        {...sharedButtonStyles}
        focusableId={getFocusableId(PREFIX, 3)}
        nextFocusDown={getFocusableId(PREFIX, 1)}
        onPress={openScreenWithFocus}
      >
        <Text style={sharedTextStyles.buttonLabel}>Navigate to ScreenWithFocus</Text>
      </FocusableView>
    </View>
  )
}

/**
 * Wrapped with withFocusHistory, where the other two demos use withFocus.
 */
export const DemoScreenWithFocusHistory = withFocusHistory(ScreenWithFocusHistory, Screens.DemoScreenWithFocusHistory, {
  customBackHandler: demoCustomBackHandler,
})
