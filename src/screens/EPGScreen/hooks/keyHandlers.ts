import { rcuKeys } from '@/focus/keys/rcuKeys'
import { epgStore } from '@/guide/EpgStore'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { sessionStore } from '@/parental/sessionStore'
import { isMobile } from '@/platform/device'
import {
  moveByDay,
  moveDown,
  movePageDown,
  movePageUp,
  moveSideways,
  moveToDaysBar,
  moveToNow,
  moveToSelectedDay,
  moveUp,
} from './moves'
import { areKeysEnabled, handleGoToDetailsScreen, handlePlayPauseKey } from './programActions'

export const whenEnabled = (handler: () => void) => (): void => {
  if (areKeysEnabled()) handler()
}

const handleOk = () => (epgStore.isDaysListFocused ? moveToSelectedDay() : handleGoToDetailsScreen())

export const keyHandlers: ReadonlyMap<number, () => void> = new Map([
  [rcuKeys.RCU_LEFT_KEY, whenEnabled(() => moveSideways(-1))],
  [rcuKeys.RCU_RIGHT_KEY, whenEnabled(() => moveSideways(1))],
  [rcuKeys.RCU_UP_KEY, whenEnabled(moveUp)],
  [rcuKeys.RCU_DOWN_KEY, whenEnabled(moveDown)],
  [rcuKeys.RCU_OK_KEY, whenEnabled(handleOk)],
  [rcuKeys.RCU_CHANNEL_UP_KEY, whenEnabled(movePageUp)],
  [rcuKeys.RCU_CHANNEL_DOWN_KEY, whenEnabled(movePageDown)],
  [rcuKeys.RCU_REWIND_KEY, whenEnabled(() => moveByDay(-1))],
  [rcuKeys.RCU_FORWARD_KEY, whenEnabled(() => moveByDay(1))],
  [rcuKeys.RCU_EPG_KEY, whenEnabled(moveToNow)],
  [rcuKeys.RCU_INFO_KEY, handleGoToDetailsScreen],
  [rcuKeys.RCU_PLAY_PAUSE_KEY, handlePlayPauseKey],
])

const leaveGuide = (): void => {
  epgStore.setSelectedDayIndex(epgStore.nowDayIndex, true)
  navigateToBaseScreen()
}

/** On television Back leads to the days bar first. A touch screen shows no focus, so there it leaves at once. */
export const handleBackKey = (): true => {
  if (sessionStore.pinCheckInProgress) return true
  if (isMobile || epgStore.hasNoChannels) leaveGuide()
  else if (areKeysEnabled()) (epgStore.isDaysListFocused ? leaveGuide : moveToDaysBar)()
  return true
}
