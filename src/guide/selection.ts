import { type EpgItem, getNow, Program } from '@integration'
import { action } from 'mobx'
import { ONE_HOUR_MILLISECONDS } from '@/localization/time'
import { epgStore } from './EpgStore'
import { getEpgHoursPerScreen, widthToDuration } from './geometry'
import { calculateClosestProgram, findProgramAt, getMiddleTime, getProgramState } from './programSearch'

/** A programme that shows only this close to an edge of the screen is centred when it is selected. */
const EDGE_HOURS = 0.5

export const setNextSelectedDayIndex = (): void => epgStore.setSelectedDayIndex(epgStore.selectedDayIndex + 1)

export const setPreviousSelectedDayIndex = (): void => epgStore.setSelectedDayIndex(epgStore.selectedDayIndex - 1)

export const selectProgram = action((program: EpgItem | undefined): void => {
  epgStore.stopLoadingRun()
  epgStore.setCurrentProgram(program)
  if (!program) return
  const center = epgStore.anchorTime - widthToDuration(epgStore.horizontalOffset)
  const reach = (getEpgHoursPerScreen() / 2 - EDGE_HOURS) * ONE_HOUR_MILLISECONDS
  const { startDate, endDate } = program.data
  if (startDate > center + reach || endDate < center - reach) epgStore.setSelectedTime(getMiddleTime(program))
})

/** From a live programme to the live one, and from any other to the one in the same time slot. */
export const selectProgramOnChannelSwitch = (): void => {
  const previous = epgStore.currentProgram
  const programs = epgStore.currentChannel?.programs
  if (!previous || !programs) return
  const now = getNow()
  if (getProgramState(previous, now) === 'live') selectProgram(findProgramAt(programs, now))
  else if (findProgramAt(programs, getMiddleTime(previous)) instanceof Program)
    selectProgram(calculateClosestProgram(previous, programs))
  // The closest loaded programme may be days away. Without a selection the store picks the placeholder at the centre.
  else selectProgram(undefined)
}

export const scrollToInputtedChannel = action(({ channelNumber }: { channelNumber?: number | undefined }): void => {
  if (channelNumber) epgStore.setCurrentChannelByNumber(channelNumber)
  selectProgramOnChannelSwitch()
})
