import { Linear } from '@integration'
import { useEffect, useRef } from 'react'
import { focusRegistry, removeFocusableScreenHistory } from '@/focus/focusRegistry'
import type { RCUKeyEvent } from '@/focus/keys/createKeyService'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { leaveScreen } from '@/navigation/leaveScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getFrontScreen, isInBlockedScreens, POPUPS } from '@/navigation/screenLists'
import { closePinPopup } from '@/parental/closePinPopup'
import { sessionStore } from '@/parental/sessionStore'
import { useBackButton } from '@/platform/back/useBackButton'
import { isAtPicture } from '@/player/isPictureSeen'
import { getCurrentChannelId, handleChannelKeys } from '@/player/keys/handleChannelKeys'
import { handleLiveTVKey } from '@/player/keys/handleLiveTVKey'
import { playerStore } from '@/player/PlayerStore'
import { setIsShowingHiddenChannels } from '@/player/setIsShowingHiddenChannels'
import type { ZapperVisibility } from '@/widgets/Zapper/useZapperVisibility'
import { isPlayerErrorShown } from '../errors/PlayerErrorGate'
import { usePlayerActivityIndicatorState } from '../hooks/usePlayerActivityIndicatorState'
import { handlePlayerRecordKey } from '../hooks/usePlayerRecordButton'
import { usePlayerUserActions } from '../hooks/usePlayerUserActions'
import { useShowingControllers } from '../hooks/useShowingControllers'
import { onInfoButtonPress } from '../onInfoButtonPress'

const isPlayerInFront = (): boolean => navigationServices.getCurrentScreen() === Screens.PlayerScreen

/** Also while the track settings or a popup lie over the player. The details have a play/pause key of their own. */
export const takesPlayPauseKey = (): boolean =>
  getFrontScreen()?.name === Screens.PlayerScreen && !sessionStore.pinCheckInProgress

/** OK belongs to no overlay's or error's button. */
const isPictureInFront = (): boolean => isPlayerInFront() && !isPlayerErrorShown()

const onZapperNavigation = (): void => removeFocusableScreenHistory()

/** Above a question the details would leave it without an answer. */
const handleRCUInfoButton = (): void => {
  if (isPlayerInFront() || isInBlockedScreens([Screens.PlayerSettings])) onInfoButtonPress(playerStore.asset)
}

/** Under a page that hides the picture, such as the search, these keys are the page's. */
const usePictureKey = (key: number, handler: (event: RCUKeyEvent) => void): void => {
  useHandleRCU(
    key,
    useStableCallback(event => {
      if (!sessionStore.pinCheckInProgress && isAtPicture()) handler(event)
    }),
  )
}

/** The keys of the television player. They stay active under what leaves its picture to be seen. */
export const usePlayerRCU = (zapper: ZapperVisibility, togglePlayPause: () => void) => {
  const { isZapperVisible } = zapper
  const controls = useShowingControllers(isZapperVisible)
  const { isUIVisible, setIsUIVisible, showControllersCallback, hideTimeout } = controls
  const isLoaderShown = usePlayerActivityIndicatorState()
  const { startOver } = usePlayerUserActions()
  const isPlayButtonFocused = useRef(false)

  useEffect(() => {
    if (!isUIVisible) return
    if (isLoaderShown) hideTimeout.clear()
    else showControllersCallback()
  }, [isUIVisible, isLoaderShown, hideTimeout, showControllersCallback])

  const show = (): void => {
    showControllersCallback()
    if (isLoaderShown) hideTimeout.clear()
  }

  /** While the zapper is open these keys are its own. */
  const showAnd = (action?: () => void) => (): void => {
    if (isZapperVisible) return
    show()
    action?.()
  }

  const openZapper = (): void => {
    // Otherwise the arrows belong to an overlay or to an error's buttons.
    if (isPictureInFront()) zapper.showZapperAndHideAfterTimeout()
  }

  const handleSideways = (): void => {
    if (!isZapperVisible) show()
    else if (!isUIVisible) openZapper()
  }

  const handleUpDown = ({ key }: RCUKeyEvent): void => {
    const { isPlayButtonDisabled, isShowingHiddenChannels } = playerStore
    // Where the play button can't have the focus, nothing is above the other buttons.
    const isFocusOnTop = isPlayButtonFocused.current || (isPlayButtonDisabled && !isShowingHiddenChannels)
    if (!zapper.isZapperAvailable) show()
    else if (!isUIVisible || (key === rcuKeys.RCU_UP_KEY && isFocusOnTop)) openZapper()
  }

  const changeChannel = useStableCallback((event: RCUKeyEvent) => {
    // A film has no next channel: without its popup it would wait for the PIN for ever.
    if (isInBlockedScreens(POPUPS) && !getCurrentChannelId()) return
    closePinPopup()
    show()
    handleChannelKeys(event)
  })

  const goToLiveTV = useStableCallback(() => {
    // It is the channel itself that waits for the PIN.
    if (isInBlockedScreens(POPUPS) && playerStore.asset instanceof Linear) return
    closePinPopup()
    handleLiveTVKey()
  })

  usePictureKey(rcuKeys.RCU_INFO_KEY, showAnd(handleRCUInfoButton))
  usePictureKey(rcuKeys.RCU_SKIP_LEFT_OR_REPLAY_KEY, showAnd(startOver))
  usePictureKey(rcuKeys.RCU_RECORD, () => {
    if (isPictureInFront()) showAnd(handlePlayerRecordKey)()
  })
  usePictureKey(rcuKeys.RCU_PLAY_PAUSE_KEY, () => {
    // While the controls are drawn, their button answers this key.
    const isUnanswered = !isUIVisible && takesPlayPauseKey() && !isPlayerErrorShown()
    showAnd(isUnanswered ? togglePlayPause : undefined)()
  })
  usePictureKey(rcuKeys.RCU_REWIND_KEY, showAnd())
  usePictureKey(rcuKeys.RCU_FORWARD_KEY, showAnd())
  usePictureKey(
    rcuKeys.RCU_OK_KEY,
    showAnd(() => {
      // The play button gets back the focus that it had, so nothing else tells that it has just come.
      if (!isUIVisible && isPictureInFront()) focusRegistry.holdOk()
    }),
  )
  usePictureKey(rcuKeys.RCU_LEFT_KEY, handleSideways)
  usePictureKey(rcuKeys.RCU_RIGHT_KEY, handleSideways)
  usePictureKey(rcuKeys.RCU_UP_KEY, handleUpDown)
  usePictureKey(rcuKeys.RCU_DOWN_KEY, handleUpDown)
  // In the PIN popup backspace deletes a digit.
  usePictureKey(rcuKeys.RCU_BACKSPACE_KEY, changeChannel)
  useHandleRCU(rcuKeys.RCU_CHANNEL_UP_KEY, changeChannel)
  useHandleRCU(rcuKeys.RCU_CHANNEL_DOWN_KEY, changeChannel)
  useHandleRCU(rcuKeys.RCU_TV_KEY, goToLiveTV)

  const closeZapper = (): void => {
    zapper.hideZapper()
    setIsUIVisible(true)
  }

  useBackButton(
    useStableCallback(() => {
      // The popup answers Back itself once it is drawn. Closed before that, it would leave the player waiting.
      if (navigationServices.getCurrentScreen() === Screens.EnterPinPopup && !sessionStore.pinCheckInProgress)
        return true
      if (!isPlayerInFront()) {
        setIsUIVisible(true)
        return false
      }
      if (isPlayerErrorShown()) leaveScreen()
      else if (isZapperVisible) closeZapper()
      else if (isUIVisible) {
        // In this order: closing the list shows the controls.
        setIsShowingHiddenChannels(false)
        setIsUIVisible(false)
      } else leaveScreen()
      return true
    }),
  )

  return {
    fadeAnimation: controls.fadeAnimation,
    activateUIIfOff: controls.activateUIIfOff,
    isUIVisible,
    isZapperVisible,
    onZapperNavigation,
    onPlayButtonFocus: useStableCallback((isFocused: boolean) => {
      isPlayButtonFocused.current = isFocused
    }),
    /** True when the zapper has started a playback; false when it has opened another screen and waits under it. */
    handleZapperVisibilityOnRCUPress: useStableCallback((hasStartedPlayback: boolean) =>
      hasStartedPlayback ? closeZapper() : zapper.clearZapperHidingTimeout(),
    ),
  }
}
