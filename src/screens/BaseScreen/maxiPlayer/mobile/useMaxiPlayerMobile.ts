import { useEffect } from 'react'
import { isAndroid, isTablet, useMobileScreenDimensions } from '@/platform/device'
import { setNativePlayerFrameMatchParent, setPlayerVisibility } from '@/player/bridge/nativeCommands'
import { muteVideo } from '@/player/control/volume'
import { playerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import type { Theme } from '@/ui/theme/Theme'
import { calculateMaxiPlayerHeight, isVideoBehindPage, RAIL_DEFAULT_HEIGHT, setMaxiPlayerFrame } from '../frame'
import { useMaxiPlayer } from '../useMaxiPlayer'

/** Where the video lies behind the page, the first rails lie over it. */
const RAILS_OVERLAP = 1.5 * RAIL_DEFAULT_HEIGHT

export const useMaxiPlayerMobile = (theme: Theme) => {
  const { width, height } = useMobileScreenDimensions()
  const isBehindPage = isVideoBehindPage({ width, height })
  const { isMetasLoaded, requiresAgeCheck, isHeld } = useMaxiPlayer()
  const { volume } = playerStore
  const isActive = Boolean(playerStore.maxiActive)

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
    if (!isActive) return
    if (isAndroid && width > height) setNativePlayerFrameMatchParent()
    else setMaxiPlayerFrame(width, height)
  }, [width, height, isActive])

  return {
    containerStyles: {
      width,
      height: calculateMaxiPlayerHeight(width, height) - (isBehindPage ? RAILS_OVERLAP : 0),
      padding: isTablet ? 25 : 16,
      justifyContent: 'flex-end',
      backgroundColor: requiresAgeCheck ? theme.backgroundColor : COLORS.transparent,
    } as const,
    isBehindPage,
    isMetasLoaded,
    isMuted: volume < 1,
    requiresAgeCheck,
    isHeld,
  }
}
