import { useIsFocused } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { lookStore } from './lookStore'

/** Calls `look` when the page comes to the front, and at each later look while it is there. */
export const useLook = (look: () => void): void => {
  const isFocused = useIsFocused()
  const latest = useLatest(look)
  useEffect(() => {
    if (!isFocused) return
    return reaction(
      () => lookStore.count,
      () => latest.current(),
      { fireImmediately: true },
    )
  }, [isFocused, latest])
}
