import { useEffect, useState } from 'react'
import { getAssetRestrictions } from '@/parental/getAssetRestrictions'
import { sessionStore } from '@/parental/sessionStore'
import { isTV } from '@/platform/device'
import { setPlayerVisibility } from '@/player/bridge/nativeCommands'
import { muteVideo, unMuteVideo } from '@/player/control/volume'
import { playerStore } from '@/player/PlayerStore'

/** Shows the video while it plays, and mutes it here above the viewer's age level. For an observer. */
export const useMaxiPlayer = () => {
  const { asset, isPlaying, isPaused, isLoading, isMetasLoaded } = playerStore
  const isActive = isPlaying || isPaused
  useEffect(() => setPlayerVisibility(isActive), [isActive])

  // Follows a channel from programme to programme, and outlives a cleared asset.
  const [last, setLast] = useState({ parentalRating: 0, requiredAccessLevel: 0 })
  const { parentalRating, requiredAccessLevel } = asset ? getAssetRestrictions(asset) : last
  if (parentalRating !== last.parentalRating || requiredAccessLevel !== last.requiredAccessLevel)
    setLast({ parentalRating, requiredAccessLevel })

  const requiresAgeCheck = requiredAccessLevel > sessionStore.ageRestrictionLevel
  // The player screen lies over the page, and has asked for the PIN.
  const isMuted = requiresAgeCheck && playerStore.maxiActive
  useEffect(() => {
    if (isMuted) muteVideo()
    // On phones and tablets only the viewer turns the sound on.
    else if (isTV) unMuteVideo()
  }, [isMuted])

  return { parentalRating, isMetasLoaded, requiresAgeCheck, isHeld: isPaused && !isLoading && !requiresAgeCheck }
}
