/*
 * Gives views the seek bar service held by SeekBarGlobalStateContext. useSeekBarService returns it
 * without subscribing, while useSeekBar renders its view whenever the snapshot changes and adds
 * commands for the fast-forward ban and its popup.
 */
import { use, useMemo, useSyncExternalStore } from 'react'
import { useTimeout } from '@/hooks/useTimeout'
import { ANIMATION_DELAY_FADE_OUT } from '@/player/constants'
import type { SeekBarService } from './machine/createSeekBarService'
import { SeekBarGlobalStateContext } from './SeekBarGlobalStateProvider'

/** The screen's machine, for views that only send to it and needn't render at every step. */
export const useSeekBarService = (): SeekBarService => {
  const { seekBarService } = use(SeekBarGlobalStateContext)
  if (!seekBarService) throw new Error('The seek bar needs a SeekBarGlobalStateProvider')
  return seekBarService
}

/** The screen's machine and its state. The functions keep their identity. */
export const useSeekBar = () => {
  const service = useSeekBarService()
  const state = useSyncExternalStore(service.subscribe, service.getSnapshot)
  const popupTimeout = useTimeout()

  const commands = useMemo(() => {
    const { send, initiateSeek } = service
    // Taken once for all the commands, which keeps their identity stable. They rely on actions
    // writing into this same object; a replaced context would leave them with old values.
    const { context } = service.getSnapshot()
    const hideFFDisabledPopup = (): void => {
      if (context.isDisabledFFPopupVisible) send('HIDE_DISABLE_FF_POPUP')
    }
    return {
      send,
      initiateSeek,
      disableFastForward: () => send('DISABLE_FF'),
      enableFastForward: () => send('ENABLE_FF'),
      hideFFDisabledPopup,
      showFFDisablePopup: (): void => {
        // While the popup is visible, further calls end here, so a continuing drag doesn't restart
        // its timer.
        if (context.isDisabledFFPopupVisible) return
        send('SHOW_DISABLE_FF_POPUP')
        popupTimeout.start(hideFFDisabledPopup, ANIMATION_DELAY_FADE_OUT)
      },
      // Strictly greater: under a ban, going from 40 to 40 is still allowed.
      shouldShowFFDisabledPopup: (current: number, target: number) => target > current && !context.seekFFEnabled,
    }
  }, [service, popupTimeout])

  return { state, ...commands }
}
