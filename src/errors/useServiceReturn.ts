import { reaction } from 'mobx'
import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { isServiceAway } from './isServiceAway'

/** For a page that says what couldn't be loaded: `askAgain` runs when a service that was away is back. */
export const useServiceReturn = (askAgain: () => unknown): void => {
  const latest = useLatest(askAgain)
  useEffect(() => reaction(isServiceAway, isAway => isAway || latest.current()), [latest])
}
