import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'

const listeners = new Set<() => void>()

/** The bottom menu reports a tap on the tab of the page in front. */
export const reportActiveTabPress = (): void => {
  for (const listener of listeners) listener()
}

/** Runs when the viewer taps the active tab while this screen is in front: the page returns to its start. */
export const useActiveTabPress = (goToStart: () => void): void => {
  const latest = useLatest(goToStart)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    const listener = () => latest.current()
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }, [isFocused, latest])
}
