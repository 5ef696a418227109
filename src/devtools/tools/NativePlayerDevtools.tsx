import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { noop } from '@/utils/noop'
import { DTButton } from '../frame/DTButton'

/** A place to try the player's own commands. */
const NativePlayerDevtools = () => (
  <DTButton title="Play" focusId="buttonPlay" requestFocus style={styles.button} onPress={noop} />
)

export { NativePlayerDevtools as NativePlayerDevtoolsMobile, NativePlayerDevtools as NativePlayerDevtoolsTV }

const styles = StyleSheet.create({
  button: { width: dip(400) },
})
