/*
 * Offers an on-screen way back on iOS devices and renders nothing elsewhere, with one variant for
 * each kind of button.
 */
import { StyleSheet } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { dip, isIOS, isTV } from '@/platform/device'
import { DTButtonMobile } from './DTButtonMobile'
import { DTButtonTV } from './DTButtonTV'

const title = '< Back'

/** For devices without a back button. */
export const DTButtonBackMobile = () =>
  isIOS ? <DTButtonMobile title={title} style={styles.button} onPress={navigationServices.goBack} /> : null

/**
 * Needs a fixed focus id, which the mobile variant does without.
 */
export const DTButtonBackTV = () =>
  isIOS ? (
    <DTButtonTV title={title} focusId="devtoolsBackButton" style={styles.button} onPress={navigationServices.goBack} />
  ) : null

/**
 * Chosen once, when the module loads, for tools that run on both kinds of device.
 */
export const DTButtonBack = isTV ? DTButtonBackTV : DTButtonBackMobile

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginBottom: dip(10) },
})
