import { useEffect, useRef, useState } from 'react'
import { createEnteringPress } from '@/focus/keys/createEnteringPress'
import type { RCUKeyEvent } from '@/focus/keys/createKeyService'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { useTimeout } from '@/hooks/useTimeout'
import { isTVOS } from '@/platform/device'
import { canSeek } from '@/player/control/skip'
import { disableSeekWithThrottling, enableSeekWithThrottling } from '@/player/keys/seekThrottling'
import { playerStore } from '@/player/PlayerStore'
import { isKeyScrub } from '@/widgets/SeekBar/machine/createSeekBarService'
import { useSeekBarService } from '@/widgets/SeekBar/useSeekBar'
import { useSeekSession } from '@/widgets/SeekBar/useSeekSession'
import type { PlayPauseButtonProps } from '../PlayPauseButtonProps'
import { takesPlayPauseKey } from './usePlayerRCU'

/** A key scrub ends twice this long after the last release: once to settle, once to allow another key. */
export const RELEASE_KEY_PRESS_TIMEOUT = 500

/**
 * Between the steps of a held arrow. At the arrows' own pace it would cross half an hour in a second, and at a slower one
 * its steps would no longer count as a held key's.
 */
const HELD_STEP_INTERVAL_MS = 240

const { RCU_LEFT_KEY, RCU_RIGHT_KEY, RCU_REWIND_KEY, RCU_FORWARD_KEY, RCU_UP_KEY, RCU_DOWN_KEY } = rcuKeys

const isHorizontal = (key: number): boolean => key === RCU_LEFT_KEY || key === RCU_RIGHT_KEY

const toScrubEvent = (key: number) => {
  if (key === RCU_LEFT_KEY || key === RCU_REWIND_KEY) return 'SCRUB_LEFT'
  return key === RCU_RIGHT_KEY || key === RCU_FORWARD_KEY ? 'SCRUB_RIGHT' : 'SCRUB_FINISH'
}

/** The order matters on Apple TV, where the step and the release come with the same key-up. */
const useSeekKey = (key: number, onStep: (event: RCUKeyEvent) => void, onRelease: () => void): void => {
  useHandleRCU(key, onStep)
  useHandleRCU(key, onRelease, { event: 'KeyUp' })
}

/** While the button has the focus, the arrows and the seek keys scrub. */
export const usePlayPauseButtonTV = (props: PlayPauseButtonProps) => {
  const { send, getSnapshot } = useSeekBarService()
  const finishTimeout = useTimeout()
  const isFocused = useRef(false)
  const [enteringPress] = useState(createEnteringPress)
  const hasHadFocus = useRef(false)
  const lastStep = useRef(Number.NEGATIVE_INFINITY)
  useSeekSession()

  const setFocused = useStableCallback((hasFocus: boolean) => {
    if (hasFocus === isFocused.current) return
    isFocused.current = hasFocus
    props.onPlayButtonFocus?.(hasFocus)
    if (hasFocus) enableSeekWithThrottling()
    else disableSeekWithThrottling()
    // The first focus comes with the controls, any later one by an arrow.
    if (hasFocus && hasHadFocus.current) enteringPress.begin()
    hasHadFocus.current = true
  })
  // A view that unmounts gets no blur event.
  useEffect(() => () => setFocused(false), [setFocused])

  const playPause = useStableCallback(() => {
    // The controls stay mounted under other screens.
    if (!takesPlayPauseKey()) return
    finishTimeout.clear()
    if (isKeyScrub(getSnapshot())) send('SCRUB_FINISH')
    else props.togglePlayPause()
  })

  const handleDirection = useStableCallback(({ key }: RCUKeyEvent) => {
    finishTimeout.clear()
    if (enteringPress.isOn()) return
    if (isHorizontal(key)) {
      const now = performance.now()
      if (now - lastStep.current < HELD_STEP_INTERVAL_MS) return
      lastStep.current = now
    }
    if (isFocused.current && !props.immovableFocus && canSeek()) send(toScrubEvent(key))
  })

  const handleRelease = useStableCallback(() => {
    lastStep.current = Number.NEGATIVE_INFINITY
    if (!isKeyScrub(getSnapshot())) return
    // Apple TV repeats a held key as whole presses.
    if (!isTVOS) send('KEY_RELEASED')
    finishTimeout.start(() => send('SCRUB_FINISH'), 2 * RELEASE_KEY_PRESS_TIMEOUT)
  })

  useHandleRCU(rcuKeys.RCU_PLAY_PAUSE_KEY, playPause)
  useHandleRCU(RCU_UP_KEY, handleDirection)
  useHandleRCU(RCU_DOWN_KEY, handleDirection)
  useSeekKey(RCU_LEFT_KEY, handleDirection, handleRelease)
  useSeekKey(RCU_RIGHT_KEY, handleDirection, handleRelease)
  useSeekKey(RCU_REWIND_KEY, handleDirection, handleRelease)
  useSeekKey(RCU_FORWARD_KEY, handleDirection, handleRelease)

  return {
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
    onPress: () => {
      const canPress = playerStore.isPlayerButtonsEnabled || isKeyScrub(getSnapshot())
      if (!props.activateUIIfOff() && canPress) playPause()
    },
  }
}
