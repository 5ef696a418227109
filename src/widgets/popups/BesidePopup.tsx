import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useIsStillShown } from '@/parental/pin/useIsStillShown'

/** The second tap of a double tap that has opened the popup would close it again. */
const OPENING_MS = 400

/** The page around a popup on phones and tablets. A tap there closes the popup, as Back does. */
export const BesidePopup = ({ onPress }: { onPress: () => void }) => {
  const isStillShown = useIsStillShown()
  const [openedAt] = useState(Date.now)
  const close = () => {
    // While the popup closes, another tap must not close the page below.
    if (Date.now() - openedAt > OPENING_MS && isStillShown()) onPress()
  }
  return (
    <Pressable
      // Screen readers have the cross.
      accessible={false}
      focusable={false}
      onPress={close}
      style={StyleSheet.absoluteFill}
      testID="besidePopup"
    />
  )
}
