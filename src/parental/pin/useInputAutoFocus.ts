import { useEffect, useRef } from 'react'
import type { TextInput } from 'react-native'

/** Focuses the field, and so opens the keyboard, one turn after mounting: earlier it isn't attached yet. */
export const useInputAutoFocus = () => {
  const inputRef = useRef<TextInput>(null)
  useEffect(() => {
    const timer = setTimeout(() => inputRef.current?.focus())
    return () => clearTimeout(timer)
  }, [])
  return { inputRef }
}
