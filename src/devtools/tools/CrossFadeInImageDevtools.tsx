/*
 * Switches one image between two sample pictures so that its cross-fade can be watched. The button
 * flips a flag that selects the address, and the same CrossFadeInImage stays mounted and receives
 * a new source; remounting it would leave no earlier picture to fade from.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { getCurrentEnvironmentParams } from '@/environment/environment'
import { deviceSelect, dip } from '@/platform/device'
import { CrossFadeInImage } from '@/ui/CrossFadeInImage'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { DTButton } from '../frame/DTButton'
import { DTLabel } from '../frame/DTLabel'

/**
 * The height is 0.6 of this width, for example 192 for 320 on a phone and 360 for 600 on a tablet.
 */
const PICTURE_WIDTH = deviceSelect({ tv: dip(600), tablet: 600, phone: 320 })

/** Sample pictures of the local service. */
const getSamples = () =>
  ['first', 'second'].map(
    name => `${getCurrentEnvironmentParams().endpoint}/pictures/sample-${name}/16x9/height/720/width/1200`,
  )

const CrossFadeInImageDevtools = () => {
  // The function is passed and not called, so the addresses are built once, on mount, from the
  // environment of that moment.
  const [samples] = useState(getSamples)
  // Number turns false into 0 and true into 1, so the flag doubles as the index into samples.
  const [isSecond, setIsSecond] = useState(false)
  return (
    <>
      <DTButton
        title="Switch image source"
        focusId="buttonSwitchImageSource"
        requestFocus
        style={styles.button}
        onPress={() => setIsSecond(!isSecond)}
      />
      <DTLabel>Switching sources should be accompanied with smooth cross-fade animation</DTLabel>
      <CrossFadeInImage
        source={{ uri: samples[Number(isSecond)] }}
        height={PICTURE_WIDTH * 0.6}
        width={PICTURE_WIDTH}
        theme={getRootTheme()}
      />
    </>
  )
}

export {
  CrossFadeInImageDevtools as CrossFadeInImageDevtoolsMobile,
  CrossFadeInImageDevtools as CrossFadeInImageDevtoolsTV,
}

const styles = StyleSheet.create({
  button: { width: dip(500), marginBottom: dip(100) },
})
