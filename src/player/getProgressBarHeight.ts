import { dip, isMobile, isTVOS } from '@/platform/device'

export const MOBILE_HEIGHT = 4
export const TVOS_FOCUSED_HEIGHT = dip(16)
export const TVOS_UNFOCUSED_HEIGHT = dip(8)
export const ANDROID_TV_HEIGHT = dip(8)

export const getProgressBarHeight = (isFocused = false): number => {
  if (isMobile) return MOBILE_HEIGHT
  if (isTVOS) return isFocused ? TVOS_FOCUSED_HEIGHT : TVOS_UNFOCUSED_HEIGHT
  return ANDROID_TV_HEIGHT
}
