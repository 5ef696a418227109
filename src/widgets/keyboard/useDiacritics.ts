import { useCallback, useEffect, useRef, useState } from 'react'
import type { KeyboardKey } from './KeyboardKey'

export const DIACRITICS_DELAY_MS = 800

/** Offers a key's accented variants once the focus has rested on it. */
export const useDiacritics = (isEnabled: boolean) => {
  const [diacritics, setDiacritics] = useState<string[]>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const hideDiacritics = useCallback(() => setDiacritics(undefined), [])

  const reset = useCallback(() => {
    clearTimeout(timer.current)
    setDiacritics(undefined)
  }, [])

  const onKeyFocused = useCallback(
    (key: KeyboardKey) => {
      reset()
      if (isEnabled && key.diacritics)
        timer.current = setTimeout(() => setDiacritics(key.diacritics), DIACRITICS_DELAY_MS)
    },
    [isEnabled, reset],
  )

  useEffect(() => (isEnabled ? reset : undefined), [isEnabled, reset])

  return { diacritics, hideDiacritics, onKeyFocused }
}
