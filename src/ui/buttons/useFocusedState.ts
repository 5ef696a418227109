import { useCallback, useState } from 'react'

interface FocusHandlers {
  onFocus?: (() => void) | undefined
  onBlur?: (() => void) | undefined
}

/** Whether a button has the focus, and the handlers that keep it up to date before they call the caller's own. */
export const useFocusedState = ({ onFocus, onBlur }: FocusHandlers) => {
  const [isFocused, setIsFocused] = useState(false)
  const handleFocus = useCallback(() => {
    setIsFocused(true)
    onFocus?.()
  }, [onFocus])
  const handleBlur = useCallback(() => {
    setIsFocused(false)
    onBlur?.()
  }, [onBlur])
  return { isFocused, handleFocus, handleBlur }
}
