import { useIsFocused } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import type { RailStoreV2 } from '../../../../integration'
import { getShownTime } from '../../../../integration'
import { ONE_HOUR_MILLISECONDS } from '../../../localization/time'
import { useAppStateChange } from '../../../stores/useAppStateChange'
import { countIdleRails, getIsRailsReady, initRailsInOrder } from './pageRails'

/** A home page stays open over midnight, and not all of them may load their rails anew in the same minute. */
const midnightDelayMs = Math.random() * ONE_HOUR_MILLISECONDS

const getToday = () => new Date(getShownTime() - midnightDelayMs).toDateString()

/**
 * Loads the rails while their page is in front, and again every day. Once enough have answered, the page stays ready
 * through later reloads.
 */
export const useInitRails = (
  rails: readonly RailStoreV2[],
  canShow: (rails: readonly RailStoreV2[]) => boolean = getIsRailsReady,
): { isRailsReady: boolean } => {
  const isFocused = useIsFocused()
  const [isAppActive, setIsAppActive] = useState(true)
  useAppStateChange({ onActive: () => setIsAppActive(true), onBackground: () => setIsAppActive(false) })

  useEffect(() => {
    if (!isFocused || !isAppActive) return
    const load = () => {
      for (const rail of rails) rail.resetIfOutdated()
      void initRailsInOrder(rails)
    }
    load()
    // The end of a playback resets the rails that show positions. A rail that was just loading then looks as before,
    // but nothing loads it any more. Delayed, so that the player reports its last position first.
    return reaction(() => `${getToday()} ${countIdleRails(rails)}`, load, { delay: 1 })
  }, [isFocused, isAppActive, rails])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only at a return, not whenever a rail has loaded.
  useEffect(() => {
    if (isFocused && isAppActive) for (const rail of rails) void rail.retryFailedLoad()
  }, [isFocused, isAppActive])

  const [isRailsReady, setIsRailsReady] = useState(() => canShow(rails))
  useEffect(() => {
    if (canShow(rails)) setIsRailsReady(true)
  }, [rails, canShow])

  return { isRailsReady }
}
