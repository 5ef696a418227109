import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { useTimeout } from '@/hooks/useTimeout'
import { dip, isTV } from '@/platform/device'
import { Spinner } from '@/ui/Spinner'

/** Most loads end sooner, and a spinner would only flicker. */
const DELAY_MS = 500

/** Stands in the buttons' place while the service is slow. */
export const ButtonsSpinner = () => {
  const [isShown, setIsShown] = useState(false)
  const timeout = useTimeout()
  useRunOnMount(() => timeout.start(() => setIsShown(true), DELAY_MS))
  return isShown ? <Spinner size={isTV ? dip(64) : 32} style={!isTV && styles.centred} /> : null
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
})
