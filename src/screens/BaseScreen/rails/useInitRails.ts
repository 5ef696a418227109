import type { RailStoreV2 } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { appStateStore } from '@/stores/appStateStore'
import { useLook } from '@/stores/useLook'
import { countIdleRails, getIsRailsReady, initRailsInOrder } from './pageRails'

/**
 * Loads the rails while their page is in front, and again when they have grown too old. Once enough have answered, the
 * page stays ready through later reloads.
 */
export const useInitRails = (
  rails: readonly RailStoreV2[],
  canShow: (rails: readonly RailStoreV2[]) => boolean = getIsRailsReady,
): { isRailsReady: boolean } => {
  const isFocused = useIsFocused()
  useLook(() => {
    for (const rail of rails) rail.look()
  })

  useEffect(() => {
    if (!isFocused) return
    // The end of a playback resets the rails that show positions. A rail that was just loading then looks as before,
    // but nothing loads it any more. Delayed, so that the player reports its last position first.
    return reaction(
      () => appStateStore.isInFront && countIdleRails(rails),
      idleCount => idleCount && void initRailsInOrder(rails),
      { delay: 1, fireImmediately: true },
    )
  }, [isFocused, rails])

  const [isRailsReady, setIsRailsReady] = useState(() => canShow(rails))
  useEffect(() => {
    if (canShow(rails)) setIsRailsReady(true)
  }, [rails, canShow])

  return { isRailsReady }
}
