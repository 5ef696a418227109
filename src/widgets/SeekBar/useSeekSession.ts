import { compareStructural, reaction } from 'mobx'
import { useEffect } from 'react'
import { playerStore } from '@/player/PlayerStore'
import { useSeekBarService } from './useSeekBar'

/**
 * For the play buttons: starts the machine and tells it whether the asset may be fast-forwarded. A scrub doesn't
 * outlive the view, the playback or the programme that it was meant for.
 */
export const useSeekSession = (): void => {
  const { initiateSeek, send } = useSeekBarService()
  useEffect(() => {
    const stop = reaction(
      () => ({
        // A channel and its programme from the start are the same to a scrub.
        assetId: playerStore.currentProgramId || playerStore.asset?.id,
        ffEnabled: playerStore.ffEnabled,
      }),
      ({ ffEnabled }) => {
        initiateSeek()
        send(ffEnabled ? 'ENABLE_FF' : 'DISABLE_FF')
      },
      { fireImmediately: true, equals: compareStructural },
    )
    return () => {
      stop()
      initiateSeek()
    }
  }, [initiateSeek, send])
}
