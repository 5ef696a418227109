import { stores } from '@integration'
import { observable, runInAction } from 'mobx'
import { ONE_HOUR_MILLISECONDS, ONE_HOUR_MINUTES } from '@/localization/time'
import {
  dip,
  isLauncher,
  isTablet,
  isTV,
  SCREEN_HEIGHT_MOBILE,
  SCREEN_HEIGHT_TV,
  SCREEN_WIDTH_TV,
} from '@/platform/device'
import type { ScreenSize } from '@/platform/profile'
import { BOTTOM_TAB_MENU_HEIGHT, MOBILE_HEADER_HEIGHT } from '@/ui/layout'

const size = (tv: number, mobile: number): number => (isTV ? dip(tv) : mobile)

export const EPG_DAYS_HEIGHT = size(110, 40)
export const EPG_DAYS_ITEM_WIDTH = size(238, 130)
export const EPG_TIMELINE_HEIGHT = size(86, 29)
export const EPG_CHANNEL_WIDTH = size(268, 60)
export const EPG_CHANNEL_HEIGHT = size(90, 50)
export const EPG_GRID_GAP = size(5, 2)
export const EPG_ROW_PITCH = EPG_CHANNEL_HEIGHT + EPG_GRID_GAP
export const EPG_INFO_CARD_HEIGHT = dip(300)
export const EPG_HINTS_HEIGHT = size(isLauncher() ? 90 : 0, 0)
export const EPG_GRID_TOP_PADDING = size(30, 0)
/** From the top of the screen. */
export const EPG_GRID_TOP = (isTV ? EPG_INFO_CARD_HEIGHT : MOBILE_HEADER_HEIGHT) + EPG_DAYS_HEIGHT + EPG_TIMELINE_HEIGHT
/** Of a screen in its usual orientation, like the other constants. */
export const EPG_GRID_HEIGHT = (isTV ? SCREEN_HEIGHT_TV : SCREEN_HEIGHT_MOBILE - BOTTOM_TAB_MENU_HEIGHT) - EPG_GRID_TOP
/** The rows of one page, as the channel keys step. */
export const VISIBLE_CHANNEL_COUNT = Math.round((EPG_GRID_HEIGHT - EPG_HINTS_HEIGHT) / EPG_CHANNEL_HEIGHT)

/** A tablet can be turned. Phones and televisions need no observable, which is read for every cell. */
const tabletScreen = observable.box<ScreenSize>({ width: SCREEN_WIDTH_TV, height: SCREEN_HEIGHT_TV }, { deep: false })

export const setGuideScreen = (screen: ScreenSize): void => runInAction(() => tabletScreen.set(screen))

export const getEpgWidth = (): number => (isTablet ? tabletScreen.get().width : SCREEN_WIDTH_TV)

export const getEpgGridHeight = (): number =>
  isTablet ? tabletScreen.get().height - BOTTOM_TAB_MENU_HEIGHT - EPG_GRID_TOP : EPG_GRID_HEIGHT

/** Where the selected time is drawn. */
export const getEpgCenterX = (): number => Math.round(getEpgWidth()) / 2

/** Where the last row stands at the bottom of the screen. On television any row can be the top one. */
export const getMaxVerticalOffset = (channelCount: number): number =>
  isTV ? Infinity : Math.max(0, EPG_ROW_PITCH * channelCount - getEpgGridHeight())
export const EPG_LIVE_INDICATOR_LINE_WIDTH = size(2, 1)
export const EPG_CENTER_X = Math.round(SCREEN_WIDTH_TV) / 2

export const EPG_MOBILE_MIN_VELOCITYX = 50
export const EPG_MOBILE_MIN_VELOCITYY = 10
/** A finger's velocity is divided by it before any other use. */
export const EPG_MOBILE_VELOCITY_RATIO = 2
/** Points of a drag per minute. */
export const SCROLL_GRID_TIME_FACTOR = 3
export const MAX_VELOCITY_DIFF_FOR_PARALLEL_SCROLL = 30

const DEFAULT_TV_MINUTES_PER_SCREEN = 210
const MOBILE_HOURS_PER_SCREEN = 2

export const getEpgHoursPerScreen = (): number =>
  isTV
    ? (stores.dmsStore.dms?.epgTvTimelineInMinutes || DEFAULT_TV_MINUTES_PER_SCREEN) / ONE_HOUR_MINUTES
    : MOBILE_HOURS_PER_SCREEN

export const getEpgHourWidth = (): number => getEpgWidth() / getEpgHoursPerScreen()

export const getEpgTimelineItemWidth = (): number => getEpgHourWidth() / 2

export const durationToWidth = (durationMs: number): number => (durationMs / ONE_HOUR_MILLISECONDS) * getEpgHourWidth()

export const widthToDuration = (width: number): number => (width / getEpgHourWidth()) * ONE_HOUR_MILLISECONDS

/** The scroll offset that centres a day in a list as wide as the screen. */
export const getEpgDaysListOffset = (index: number): number =>
  EPG_DAYS_ITEM_WIDTH * index - getEpgWidth() / 2 + EPG_DAYS_ITEM_WIDTH / 2

export const getHasHorizontalVelocity = (velocity: number): boolean => Math.abs(velocity) > EPG_MOBILE_MIN_VELOCITYX

export const getHasVerticalVelocity = (velocity: number): boolean => Math.abs(velocity) > EPG_MOBILE_MIN_VELOCITYY
