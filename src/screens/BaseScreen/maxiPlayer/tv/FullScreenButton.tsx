/*
 * Draws the play button, which opens the full-screen player at the point now reached. A press
 * reads the player store, works out the elapsed time and hands it to goToFullScreen in seconds. On
 * mount the button reports its id to the page through setFocusableId, and it requests the focus as
 * well.
 */
import { type Entity, getNow, Linear } from '@integration'
import { useEffect } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { MAXI_FULL_SCREEN_BUTTON_CREDENTIALS } from '@/focus/knownFocusables'
import { i18n } from '@/localization/i18n'
import { ONE_SECOND_MILLISECONDS } from '@/localization/time'
import { openFromHere } from '@/parental/openedScreens'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'
import { testIds } from '@/ui/testIds'
import { MaxiButton, type MaxiButtonProps } from './MaxiButton'

export const goToFullScreen = (timeSeconds: number, asset: Entity | undefined): void => {
  // Without an asset a press does nothing.
  if (asset) openFromHere(() => navigateToPlayerScreen({ asset, startPosition: { type: 'TIME', timeSeconds } }))
}

/** Reads the player when pressed, so that its position updates don't render the button. */
export const useFullScreenButton = (fallback: Entity | undefined) => ({
  onPress: () => {
    const { asset, currentProgramStartDate, progress } = playerStore
    // A channel's position is the time since its programme began; otherwise the player's own
    // progress counts. Both are in milliseconds: a programme that began 90000 ms ago opens at 90
    // seconds.
    const elapsedMs = asset instanceof Linear ? getNow() - currentProgramStartDate : progress
    goToFullScreen(elapsedMs / ONE_SECOND_MILLISECONDS, asset ?? fallback)
  },
})

export interface FullScreenButtonProps extends MaxiButtonProps {
  /**
   * While false, the button can hold the focus but doesn't show it.
   */
  welcomePopupShown: boolean
  /** Gets the button's id, which is the page's first focus. */
  setFocusableId: (focusableId: FocusableId) => void
}

export const FullScreenButton = (props: FullScreenButtonProps) => {
  const { heroRailFirstProgram, welcomePopupShown, setFocusableId, ...button } = props
  // Runs again when setFocusableId changes, so the page should pass a stable function. Its result
  // is returned to React and must stay void, as a function would be taken for the cleanup.
  useEffect(() => setFocusableId(MAXI_FULL_SCREEN_BUTTON_CREDENTIALS), [setFocusableId])
  // nextFocusLeft names the button itself, so the focus can't leave the row on the left.
  return (
    <MaxiButton
      {...button}
      {...useFullScreenButton(heroRailFirstProgram)}
      icon="play"
      title={i18n.t('maxiPlayer.buttons.fullScreen')}
      focusableId={MAXI_FULL_SCREEN_BUTTON_CREDENTIALS}
      nextFocusLeft={MAXI_FULL_SCREEN_BUTTON_CREDENTIALS}
      requestFocus
      showsFocus={welcomePopupShown}
      testID={testIds.maxiPlayer.maxiPlay}
    />
  )
}
