import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import type { FocusableId } from '../focusableId'

/** Moves a list to the item that had the focus when the list was left. */
export const useMoveToInitOrHistoryFocusIndex = (
  setIndex: (index: number) => void,
  credentials: FocusableId,
  historyCredentials: FocusableId | undefined,
): void => {
  const latest = useLatest({ setIndex, credentials })
  useEffect(() => {
    const { setIndex, credentials } = latest.current
    const { group, id, currentIndex = -1 } = historyCredentials ?? {}
    if (group === credentials.group && id === credentials.id && currentIndex >= 0) setIndex(currentIndex)
  }, [historyCredentials, latest])
}
