import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useStableCallback } from '@/hooks/useStableCallback'
import { useTimeout } from '@/hooks/useTimeout'

/** Milliseconds. */
export const CLOSE_OPEN_ANIMATION = 300

export const useModal = ({ onClose }: { onClose: () => void }) => {
  const [isClosing, setIsClosing] = useState(false)
  const timeout = useTimeout()

  const finishClosing = useStableCallback(() => {
    onClose()
    setIsClosing(false)
  })

  const handleClose = (): void => {
    setIsClosing(true)
    timeout.start(finishClosing, CLOSE_OPEN_ANIMATION)
  }

  return { handleClose, containerStyle: [styles.container, isClosing && styles.closing] }
}

const styles = StyleSheet.create({
  // Presses go through to the backdrop.
  container: { flex: 1, pointerEvents: 'none' },
  closing: { opacity: 0, transform: [{ scale: 0.8 }] },
})
