/*
 * Delays the accents of a focused key with a single timer that each change of focus restarts or
 * stops.
 */
import { useCallback, useEffect, useState } from 'react'
import { useTimeout } from '@/hooks/useTimeout'
import type { QwertyKey } from './QwertyKey'

export const DIACRITICS_DELAY_MS = 800

/** Offers a key's accented variants once the focus has rested on it. */
export const useDiacritics = (isEnabled: boolean) => {
  const [diacritics, setDiacritics] = useState<string[]>()
  const timer = useTimeout()

  const hideDiacritics = useCallback(() => setDiacritics(undefined), [])

  const reset = useCallback(() => {
    timer.clear()
    setDiacritics(undefined)
  }, [timer])

  const onKeyFocused = useCallback(
    (key: QwertyKey) => {
      // Comes first so that a key without accents also ends the previous key's wait.
      reset()
      if (isEnabled && key.diacritics) timer.start(() => setDiacritics(key.diacritics), DIACRITICS_DELAY_MS)
    },
    [isEnabled, reset, timer],
  )

  // As a cleanup, reset runs when isEnabled turns false and on unmounting.
  useEffect(() => (isEnabled ? reset : undefined), [isEnabled, reset])

  return { diacritics, hideDiacritics, onKeyFocused }
}
