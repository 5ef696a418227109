import { getNow } from '@integration'
import { action } from 'mobx'
import { EpgDayTypeEnum, getTimeOnDay } from '@/guide/days'
import { epgStore, NO_INDEX } from '@/guide/EpgStore'
import { VISIBLE_CHANNEL_COUNT } from '@/guide/geometry'
import { findProgramAt } from '@/guide/programSearch'
import {
  selectProgram,
  selectProgramOnChannelSwitch,
  setNextSelectedDayIndex,
  setPreviousSelectedDayIndex,
} from '@/guide/selection'

// Each move is one action, so the store's reactions see only its result.

type Direction = 1 | -1

/** The hour at which a step of a whole day arrives. */
const MORNING_HOUR = 8

const isReturnPending = () => epgStore.returnToChannel !== NO_INDEX

const goToRow = (index: number): void => {
  epgStore.setCurrentChannelByIndex(index)
  selectProgramOnChannelSwitch()
}

const goToTime = (time: number): void => {
  epgStore.setSelectedTime(time)
  selectProgram(findProgramAt(epgStore.currentChannel?.programs, time))
}

export const moveSideways = action((direction: Direction): void => {
  if (epgStore.isDaysListFocused) {
    if (direction > 0) setNextSelectedDayIndex()
    else setPreviousSelectedDayIndex()
    return
  }
  const programs = epgStore.currentChannel?.programs ?? []
  const selectedId = epgStore.currentProgram?.id
  const index = programs.findIndex(({ id }) => id === selectedId)
  if (index === NO_INDEX) return
  const neighbour = programs[index + direction]
  const target = neighbour?.id === selectedId ? programs[index + 2 * direction] : neighbour
  if (target) epgStore.scrollToProgramHorizontally(target)
})

export const moveToDaysBar = action((): void => {
  epgStore.returnToChannel = epgStore.currentChannelIndex
  epgStore.setCurrentChannelByIndex(NO_INDEX)
})

export const moveUp = action((): void => {
  const row = epgStore.currentChannelIndex
  if (row === 0) moveToDaysBar()
  else if (row > 0) goToRow(row - 1)
})

/** The viewer has chosen another day in the bar than the grid shows. */
const isDayChosen = (): boolean => {
  const { isDaysListFocused, selectedDayIndex, currentDayIndex } = epgStore
  return isDaysListFocused && selectedDayIndex !== NO_INDEX && selectedDayIndex !== currentDayIndex
}

const moveDownBy = (rows: number): void => {
  // As OK does.
  if (isDayChosen()) {
    moveToSelectedDay()
    if (!epgStore.isDaysListFocused) return
  }
  const target = epgStore.currentChannelIndex + rows
  if (isReturnPending()) epgStore.focusPendingChannel()
  else if (target < epgStore.channels.length) goToRow(target)
}

export const moveDown = action((): void => moveDownBy(1))

export const movePageUp = action((): void => {
  const row = epgStore.currentChannelIndex
  if (row === 0) goToRow(epgStore.channels.length - 1)
  else if (row > VISIBLE_CHANNEL_COUNT) goToRow(row - VISIBLE_CHANNEL_COUNT)
})

export const movePageDown = action((): void => {
  if (epgStore.currentChannelIndex === epgStore.channels.length - 1) goToRow(0)
  else moveDownBy(VISIBLE_CHANNEL_COUNT)
})

export const moveByDay = action((direction: Direction): void => {
  const { daysList, selectedDayIndex, isDaysListFocused, currentChannelIndex } = epgStore
  if (isDaysListFocused) return
  const next = (selectedDayIndex === NO_INDEX ? epgStore.nowDayIndex : selectedDayIndex) + direction
  const index = daysList[next]?.type === EpgDayTypeEnum.evening ? next + direction : next
  const day = daysList[index]
  if (!day) return
  epgStore.setSelectedDayIndex(index)
  epgStore.setCurrentChannelByIndex(currentChannelIndex)
  goToTime(new Date(day.startDate).setHours(MORNING_HOUR))
})

export const moveToNow = action((): void => {
  if (!epgStore.isDaysListFocused) goToTime(getNow())
})

/** The store then selects the programme at the new time. */
export const moveToSelectedDay = action((): void => {
  const day = epgStore.daysList[epgStore.selectedDayIndex]
  if (!day) return
  epgStore.pressSelectedDay(epgStore.selectedDayIndex)
  epgStore.setSelectedTime(getTimeOnDay(day, epgStore.selectedTime))
  epgStore.setCurrentProgram(undefined)
  if (isReturnPending()) epgStore.focusPendingChannel()
})
