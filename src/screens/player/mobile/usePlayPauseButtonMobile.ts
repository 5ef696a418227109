/*
 * Turns the player's state, the seek bar's state and the user actions into the flags and press
 * handlers of the mobile rewind, play/pause and forward buttons. Each handler asks activateUIIfOff
 * before acting: a true result means the press was spent on waking the interface, so no playback
 * action follows. Hiding the interface also resets the seek bar and its popup.
 */
import { useEffect } from 'react'
import { ONE_SECOND_MILLISECONDS } from '@/localization/time'
import { canSeek } from '@/player/control/skip'
import { playerStore } from '@/player/PlayerStore'
import { isChannelPicture } from '@/player/position/isChannelPicture'
import { useSeekBar } from '@/widgets/SeekBar/useSeekBar'
import { useSeekSession } from '@/widgets/SeekBar/useSeekSession'
import { usePlayerUserActions } from '../hooks/usePlayerUserActions'
import type { PlayPauseButtonProps } from '../PlayPauseButtonProps'

export const PLAYER_FORWARD_REWIND_THRESHOLD = 10 * ONE_SECOND_MILLISECONDS

export const usePlayPauseButtonMobile = ({ activateUIIfOff, togglePlayPause, isUIVisible }: PlayPauseButtonProps) => {
  const { state, initiateSeek, showFFDisablePopup, hideFFDisabledPopup } = useSeekBar()
  const { rewind, fastForward, getIsPlaying } = usePlayerUserActions()
  useSeekSession()

  useEffect(() => {
    if (isUIVisible) return
    hideFFDisabledPopup()
    // A drag that the system has cancelled would otherwise hold the position still for good.
    initiateSeek()
  }, [isUIVisible, hideFFDisabledPopup, initiateSeek])

  const { seekFFEnabled } = state.context
  const isReady = playerStore.state === 'READY'
  const isDisabled = !canSeek() || state.matches('scrubing')

  return {
    isReady,
    isDisabled,
    isPlaying: getIsPlaying(),
    isPlayDisabled: isDisabled || !isReady || playerStore.isPlayPauseDisabled,
    isForwardDisabled: isDisabled || (playerStore.isLive && isChannelPicture()),
    seekFFEnabled,
    onRewind: (): void => {
      hideFFDisabledPopup()
      if (!activateUIIfOff()) rewind(PLAYER_FORWARD_REWIND_THRESHOLD)
    },
    onPlayPause: (): void => {
      hideFFDisabledPopup()
      if (!activateUIIfOff()) togglePlayPause()
    },
    // A step that seekFFEnabled forbids still reaches this handler, because isForwardDisabled
    // leaves that flag out; the press is then answered with the popup instead of a jump.
    onForward: (): void => {
      if (activateUIIfOff()) return
      if (seekFFEnabled) fastForward(PLAYER_FORWARD_REWIND_THRESHOLD)
      else showFFDisablePopup()
    },
  }
}
