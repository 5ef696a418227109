import { useCallback, useState } from 'react'
import { localStorage } from './localStorage'

const PREFIX = 'qel/persistedString/'

/**
 * State that is persisted across restarts. It is read once at mount, so later writes of other views aren't seen.
 * Setting an empty string removes it.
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
