import { useEffect } from 'react'
import { isAndroid, isTablet, useMobileScreenDimensions } from '../../../platform/device'
import { setNativePlayerFrameMatchParent, setPlayerVisibility } from '../../../player/bridge/nativeCommands'
import { muteVideo } from '../../../player/control/volume'
import { store } from '../../../stores/store'
import { COLORS } from '../../../ui/colors'
import type { Theme } from '../../../ui/theme/Theme'
import { calculateMaxiPlayerHeight, RAIL_DEFAULT_HEIGHT, setMaxiPlayerFrame } from '../frame'
import { useMaxiPlayer } from '../useMaxiPlayer'

/** On a tablet the first rails lie over the video. */
const RAILS_OVERLAP = isTablet ? 1.5 * RAIL_DEFAULT_HEIGHT : 0

export const useMaxiPlayerMobile = (theme: Theme) => {
  const { width, height } = useMobileScreenDimensions()
  const { isMetasLoaded, requiresAgeCheck, isHeld } = useMaxiPlayer()
  const { maxiActive, volume } = store.player

  // After the shared effects, which unmute: here the video starts without sound.
  useEffect(() => {
    muteVideo()
    return () => {
      muteVideo()
      setPlayerVisibility(false)
    }
  }, [])

  // The full-screen player sets a frame of its own, so this one is set again when it closes.
  useEffect(() => {
    if (!maxiActive) return
    if (isAndroid && width > height) setNativePlayerFrameMatchParent()
    else setMaxiPlayerFrame(width, height)
  }, [width, height, maxiActive])

  return {
    containerStyles: {
      width,
      height: calculateMaxiPlayerHeight(width) - RAILS_OVERLAP,
      padding: isTablet ? 25 : 16,
      justifyContent: 'flex-end',
      backgroundColor: requiresAgeCheck ? theme.backgroundColor : COLORS.transparent,
    } as const,
    isMetasLoaded,
    isMuted: volume < 1,
    requiresAgeCheck,
    isHeld,
  }
}
