import { useCallback, useState } from 'react'
import { localStorage } from './localStorage'

const PREFIX = 'qel/persistedString/'

/**
 * A text that outlives the application. It is read once, when the view is first shown: what another view writes
 * meanwhile isn't seen. An empty text removes it.
 */
export const usePersistedString = (name: string, initialValue = ''): [string, (value: string) => void] => {
  const key = PREFIX + name
  const [value, setValue] = useState(() => localStorage.getItem(key) ?? initialValue)
  const persist = useCallback(
    (next: string) => {
      if (next) localStorage.setItem(key, next)
      else localStorage.removeItem(key)
      setValue(next)
    },
    [key],
  )
  return [value, persist]
}
