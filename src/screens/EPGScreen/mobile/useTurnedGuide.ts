import { useLayoutEffect } from 'react'
import { epgStore } from '@/guide/EpgStore'
import { setGuideScreen } from '@/guide/geometry'
import { clampMinutes, clampVerticalOffset } from '@/guide/limits'
import { isTablet, useMobileScreenDimensions } from '@/platform/device'
import { stopFling } from './gridDrag'

/** Lays the guide out for the screen, which a tablet can turn, and keeps its time and channel. */
export const useTurnedGuide = (): void => {
  const { width, height } = useMobileScreenDimensions()
  useLayoutEffect(() => {
    if (!isTablet) return
    stopFling()
    setGuideScreen({ width, height })
    epgStore.setSelectedTimeInMinutes(clampMinutes(epgStore.selectedTimeInMinutes))
    const offset = clampVerticalOffset(epgStore.verticalOffset)
    epgStore.setVerticalOffset(offset)
    epgStore.verticalOffsetValue.setValue(-offset)
  }, [width, height])
}
