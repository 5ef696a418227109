import { useEffect, useState } from 'react'
import { SubtitleInset } from '@/platform/player/surface'
import { playLastWatchedLive } from '@/player/control/play'
import { stopAndHidePlayer } from '@/player/control/stopAndHidePlayer'
import { useSubtitles } from '@/player/useSubtitles'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { useIsTutorialAssetLoaded } from './useIsTutorialAssetLoaded'
import { usePlayTutorial } from './usePlayTutorial'

const handBackToLive = (): void => {
  stopAndHidePlayer()
  playLastWatchedLive()
}

export const useTutorialScreen = () => {
  const [{ backgroundColor }] = useState(getRootTheme)
  const isTutorialAssetLoaded = useIsTutorialAssetLoaded()
  usePlayTutorial()
  useSubtitles(SubtitleInset.nothing)
  // Last, so that the reactions above have ended before the channel starts.
  useEffect(() => handBackToLive, [])

  return { isTutorialAssetLoaded, containerStyle: [styleHelpers.flexOneCentered, { backgroundColor }] }
}
