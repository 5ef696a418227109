/*
 * Fills the television screen with the theme's background and centres the shared rent steps on it.
 */
import { StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MODAL_FOCUS_OPTIONS } from '../../leavePurchaseScreen'
import { RentSteps } from '../RentSteps'

const PurchasePinScreen = () => {
  const theme = getRootTheme()
  return (
    <View style={[styles.screen, { backgroundColor: theme.backgroundColor }]}>
      <RentSteps theme={theme} />
    </View>
  )
}

/**
 * The wrapped component is the one to export, because withFocus links it to the focus handling
 * under its screen name.
 */
export const PurchasePinScreenTV = withFocus(PurchasePinScreen, Screens.PurchasePinScreen, MODAL_FOCUS_OPTIONS)

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingTop: dip(100) },
})
