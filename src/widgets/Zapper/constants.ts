import { FocusableGroups } from '@/focus/FocusableGroups'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'

export const ZAPPER_FOCUSABLE_ID = { group: FocusableGroups.zapper, id: 'DEFAULT' }

/** Milliseconds. */
export const ZAPPER_FADE_OUT_TIMEOUT = ONE_MINUTE_MILLISECONDS
export const ZAPPER_LONG_PRESS_THROTTLE_TIMEOUT = 300
export const LOADING_CHANNELS_DEBOUNCE_TIME = 500

export const ZAPPER_VISIBLE_CHANNELS = 10
export const ZAPPER_CHANNELS_BEFORE_SELECTED = 7
export const ZAPPER_CHANNELS_AFTER_SELECTED = ZAPPER_VISIBLE_CHANNELS - ZAPPER_CHANNELS_BEFORE_SELECTED - 1

/** The vertical step between channel rows, and the extra gap around the selected one. */
export const CHANNEL_OFFSET = dip(140)
export const CHANNEL_EXTRA_OFFSET = dip(60)

export const ZAPPER_PROGRAM_HEIGHT = dip(290)
export const ZAPPER_SIDE_INSET = dip(200)
export const ZAPPER_POSTER_HORIZONTAL_HEIGHT = dip(135)
export const ZAPPER_POSTER_HORIZONTAL_WIDTH = dip(240)
export const ZAPPER_POSTER_VERTICAL_HEIGHT = ZAPPER_PROGRAM_HEIGHT
export const ZAPPER_POSTER_VERTICAL_WIDTH = dip(180)

export const GRADIENT_COLORS = [COLORS.dark70, COLORS.dark0] as const

/** For texts that stand on the picture, which may be bright. */
export const TEXT_SHADOW = {
  textShadowColor: COLORS.grayscale1,
  textShadowOffset: { width: 0, height: dip(1) },
  textShadowRadius: dip(4),
} as const
