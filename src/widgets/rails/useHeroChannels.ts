import { HeroRailStoreV2, type RailStoreV2 } from '@integration'
import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { playLiveOnMaxi } from '@/player/control/playEntries'
import { keepChannelRunning } from '@/player/keepPicture'
import { lookStore } from '@/stores/lookStore'
import { noop } from '@/utils/noop'

/**
 * Keeps a hero rail's programmes current while it is mounted, and starts its first channel in the inline player
 * whenever its screen is in front with a ready store, and again when nothing plays there. `onPlay` follows each such start and must be a stable function.
 */
export const useHeroChannels = (railStore: RailStoreV2, onPlay?: () => void): void => {
  useEffect(() => {
    const stopFollowing = reaction(
      () => lookStore.isUnattended,
      isUnattended => {
        if (!(railStore instanceof HeroRailStoreV2)) return
        if (isUnattended) railStore.followGuide()
        else railStore.onVisible()
      },
    )
    return () => {
      stopFollowing()
      railStore.onInvisible()
    }
  }, [railStore])

  useFocusEffect(
    useCallback(() => {
      let stopKeeping = noop
      const playFirstChannel = (isReady: boolean) => {
        stopKeeping()
        if (!isReady) return
        railStore.onVisible()
        playLiveOnMaxi(railStore)
        onPlay?.()
        stopKeeping = keepChannelRunning(railStore)
      }
      const stopWatching = reaction(() => railStore.isReady, playFirstChannel, { fireImmediately: true })
      return () => {
        stopWatching()
        stopKeeping()
      }
    }, [railStore, onPlay]),
  )
}
