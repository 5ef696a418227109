import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { SubtitleInset, surface } from '@/platform/player/surface'

/** Shows the subtitles for as long as nothing lies over the calling screen. */
export const useSubtitles = (inset: number): void => {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    surface.setSubtitleInset(inset)
    return () => surface.setSubtitleInset(SubtitleInset.page)
  }, [isFocused, inset])
}
