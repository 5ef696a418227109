import type { PageStore } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { isMobile } from '@/platform/device'
import { resetPlayerStore } from '@/player/control/resetPlayerStore'
import { stopAndHidePlayer } from '@/player/control/stopAndHidePlayer'
import { playerStore } from '@/player/PlayerStore'
import { runState } from '@/stores/runState'

/** Records the page in front as the current one, and stops the channel of another page's inline player. */
export const usePlayerReset = (pageStore: PageStore, link: string, withMaxi: boolean): void => {
  const isFocused = useIsFocused()
  const firstItemId = withMaxi ? pageStore.rails[0]?.items[0]?.id : undefined

  // A layout effect, so that the player is free when the hero rail's effect starts its channel.
  useLayoutEffect(() => {
    if (!isFocused) return
    const takesOver = withMaxi && link !== runState.homePageLink && (isMobile || runState.currentPageLink !== link)
    if (takesOver && firstItemId !== playerStore.asset?.id) {
      stopAndHidePlayer()
      resetPlayerStore()
    }
    runState.currentPageLink = link
  }, [isFocused, link, withMaxi, firstItemId])
}
