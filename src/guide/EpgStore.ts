import {
  type EpgItem,
  type EpgStore as EpgPage,
  getNow,
  type Linear,
  Program,
  type ProgramPlaceholder,
} from '@integration'
import { action, computed, observable, observableRef, reaction, when } from 'mobx'
import { Animated } from 'react-native'
import { config } from '@/config/config'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { COLORS } from '@/ui/colors'
import { convertToTheme } from '@/ui/theme/screenThemes'
import { withLegibleFocusColor } from '@/ui/theme/shades'
import type { Theme } from '@/ui/theme/Theme'
import { debounce } from '@/utils/debounce'
import { noop } from '@/utils/noop'
import { animateEPGValue } from './animations'
import { createProgramLoader } from './createProgramLoader'
import { type EpgDay, EpgDayTypeEnum, findDayIndex, generateEPGDays } from './days'
import { defineEPGTheme } from './defineEPGTheme'
import {
  durationToWidth,
  EPG_DAYS_ITEM_WIDTH,
  EPG_ROW_PITCH,
  getEpgCenterX,
  getMaxVerticalOffset,
  VISIBLE_CHANNEL_COUNT,
  widthToDuration,
} from './geometry'
import { getEPGStore } from './getEPGStore'
import { findProgramAt, getMiddleTime, getProgramState } from './programSearch'

/** The index of the days bar among the rows, and of no day or row elsewhere. */
export const NO_INDEX = -1
/** Puts a day in the middle of the television's window of six. */
const DAYS_BEFORE_SELECTED = 2.5
const ROWS_BELOW_ON_OPENING = Math.max(10, VISIBLE_CHANNEL_COUNT + 1)
const ROUNDING_ERROR = 1e-6
const BLACK: string = COLORS.grayscale1

const moveTo = (value: Animated.Value, toValue: number, atOnce: boolean) =>
  atOnce ? value.setValue(toValue) : animateEPGValue(value, toValue)

/** Now for a programme on air, else its middle. */
const getTimeWithin = (program: EpgItem) =>
  getProgramState(program, getNow()) === 'live' ? getNow() : getMiddleTime(program)

/** What the guide shows and has selected. Channels and programmes belong to the page store, `vordal`. */
export class EpgStore {
  isInitialised = false
  /** The row that gets the focus back from the days bar, or at the next visit. The grid stays still meanwhile. */
  returnToChannel = NO_INDEX
  reactionsToDispose: (() => void)[] = []
  /** The placeholders that wait to be loaded, at most one per channel. */
  visibleProgramPlaceholders: ProgramPlaceholder[] = []
  @observableRef accessor daysList: EpgDay[] = []
  @observable accessor selectedDayIndex = NO_INDEX
  /** All horizontal positions are measured from this time. It never moves. */
  anchorTime = 0
  anchorTimeClosestToHalfHour = 0
  /** The time at the centre of the screen, in minutes since 1970. */
  @observable accessor selectedTimeInMinutes = 0
  daysOffset = 0
  readonly daysOffsetValue = new Animated.Value(0)
  @observable accessor currentChannelIndex = NO_INDEX
  readonly horizontalOffsetValue = new Animated.Value(0)
  /** While true, the selected time follows `horizontalOffsetValue` instead of setting it. */
  isHorizontalOffsetAnimated = false
  @observable accessor verticalOffset = 0
  readonly verticalOffsetValue = new Animated.Value(0)
  @observableRef accessor currentProgram: EpgItem | undefined
  @observableRef accessor currentShelfProgram: Program | undefined
  @observableRef accessor vordal: EpgPage | undefined
  theme: Theme | undefined
  /** The token of the loading run that may continue. */
  loadProgramsFunctionReference: symbol | undefined

  selectedChannelOutlineColor = BLACK
  daysGradientStartColor = BLACK
  daysGradientEndColor = BLACK
  currentDayColor = BLACK
  currentDayTextColor = BLACK
  timelineBackgroundColor = BLACK
  channelBackgroundColor = BLACK
  channelsGradientStartColor = BLACK
  channelsGradientEndColor = BLACK
  livePastProgramBackgroundColor = BLACK
  futureProgramBackgroundColor = BLACK
  topShelfCardBackgroundColor = BLACK

  readonly #placeholdersOnScreen = new Set<ProgramPlaceholder>()
  /** The channels that the row indices refer to. */
  #rows: readonly Linear[] = []

  get channels(): Linear[] {
    return this.vordal?.tvChannels ?? []
  }

  /** Milliseconds since 1970. */
  get selectedTime() {
    return Math.round(this.selectedTimeInMinutes * ONE_MINUTE_MILLISECONDS)
  }

  @computed get currentChannel(): Linear | undefined {
    return this.channels[this.currentChannelIndex]
  }

  /** The current channel, or the one that the days bar leads back to. */
  get #selectedChannel(): Linear | undefined {
    return this.currentChannel ?? this.channels[this.returnToChannel]
  }

  /** It may be partly above the grid's edge. */
  get #topRow() {
    return Math.floor(this.verticalOffset / EPG_ROW_PITCH + ROUNDING_ERROR)
  }

  /** Placeholders count as programmes here. */
  @computed get isLoading() {
    if (!this.vordal?.isReadyTvChannel) return true
    return !this.currentChannel?.programs.length && !this.channels.some(({ programs }) => programs.length > 0)
  }

  /** The channel list was empty or has failed. */
  @computed get hasNoChannels() {
    return !this.vordal?.isReadyTvChannel && !this.vordal?.expectsChannels
  }

  @computed get isDaysListFocused() {
    return this.currentChannelIndex === NO_INDEX
  }

  @computed get currentDayIndex() {
    return findDayIndex(this.daysList, this.selectedTime)
  }

  get nowDayIndex() {
    return this.daysList.findIndex(({ type }) => type === EpgDayTypeEnum.now)
  }

  @computed get horizontalOffset() {
    return Math.round(durationToWidth(this.anchorTime - this.selectedTime))
  }

  /** The later edge of the screen, although that is on the right. */
  @computed get visibleLeftTimeBorder() {
    return this.anchorTime - widthToDuration(this.horizontalOffset - getEpgCenterX())
  }

  /** The earlier edge of the screen. */
  @computed get visibleRightTimeBorder() {
    return this.anchorTime - widthToDuration(this.horizontalOffset + getEpgCenterX())
  }

  /** Does nothing until the page store has been replaced. */
  @action storeCreate() {
    const page = getEPGStore()
    if (this.isInitialised && page === this.vordal) return
    if (!this.isInitialised) this.setAnchorTime(getNow())
    this.isInitialised = true
    this.vordal = page
    this.theme = convertToTheme(page?.uiDesignElements)
    Object.assign(this, defineEPGTheme(this.theme))
    this.currentDayTextColor = withLegibleFocusColor(this.theme).focusColor ?? this.currentDayColor
    selectShelfProgram.cancel()
    this.currentProgram = undefined
    this.currentShelfProgram = undefined
  }

  loadEPGData() {
    // The page store reports a failure itself.
    if (!this.vordal?.isReadyTvChannel) this.vordal?.init().catch(noop)
  }

  focus(channelId?: number | string, programId?: number) {
    this.unfocus()
    this.open(Number(channelId), programId)
    this.reactionsToDispose.push(
      reaction(
        () => this.currentDayIndex,
        index => this.setSelectedDayIndex(index),
      ),
      reaction(
        () => this.isDaysListFocused,
        isFocused => isFocused || this.setSelectedDayIndex(this.currentDayIndex),
      ),
      this.channels.length > 0 ? noop : when(() => this.channels.length > 0, focusInitialChannel),
      reaction(
        () => this.vordal?.isReadyTvChannel && this.channels,
        () => this.#followRows(),
      ),
      reaction(
        () => [this.isDaysListFocused, this.#selectedChannel?.programs],
        () => this.#followPrograms(),
      ),
    )
  }

  unfocus() {
    for (const dispose of this.reactionsToDispose.splice(0).reverse()) dispose()
  }

  @action resetValues() {
    this.selectedDayIndex = NO_INDEX
    this.returnToChannel = NO_INDEX
    this.setSelectedTimeInMinutes(Math.round(getNow() / ONE_MINUTE_MILLISECONDS))
    if (this.currentChannel) this.setCurrentProgram(findProgramAt(this.currentChannel.programs, getNow()))
  }

  /** Follows the clock past prime time and midnight. The highlight stays on its date. */
  @action refreshDays() {
    const { vordal, daysList } = this
    if (!vordal) return
    vordal.followCalendar()
    const days = generateEPGDays(vordal.maxEpgDateBackward, vordal.maxEpgDateForward - 1, vordal.primeTime)
    if (JSON.stringify(days) === JSON.stringify(daysList)) return
    const highlighted = daysList[this.selectedDayIndex]
    this.daysList = days
    if (highlighted) this.setSelectedDayIndex(findDayIndex(days, highlighted.startDate), true)
  }

  @action setSelectedDayIndex(index: number, atOnce = false) {
    if (!this.daysList[index]) return
    this.selectedDayIndex = index
    this.setDaysOffset((index - DAYS_BEFORE_SELECTED) * EPG_DAYS_ITEM_WIDTH, atOnce)
  }

  setDaysOffset(offset: number, atOnce = false) {
    if (offset !== this.daysOffset) moveTo(this.daysOffsetValue, -offset, atOnce)
    this.daysOffset = offset
  }

  /** Cancels the loads of other days. */
  pressSelectedDay(index: number) {
    const day = this.daysList[index]
    if (day) this.vordal?.onDayChange(day.startDate)
  }

  @action setAnchorTime(time: number) {
    const date = new Date(time)
    this.anchorTime = time
    this.anchorTimeClosestToHalfHour = time - ((date.getMinutes() % 30) * 60 + date.getSeconds()) * 1000 - (time % 1000)
    this.setSelectedTimeInMinutes(Math.round(time / ONE_MINUTE_MILLISECONDS))
  }

  @action setSelectedTimeInMinutes(minutes: number) {
    this.selectedTimeInMinutes = minutes
    if (!this.isHorizontalOffsetAnimated)
      this.horizontalOffsetValue.setValue(durationToWidth(this.anchorTime - this.selectedTime))
  }

  setSelectedTime(time: number) {
    this.setSelectedTimeInMinutes(time / ONE_MINUTE_MILLISECONDS)
  }

  /** Leaves `verticalOffsetValue` to the caller. */
  @action setVerticalOffset(offset: number) {
    this.verticalOffset = offset
  }

  /** The focused channel is always the top row, on touch as far as the grid goes. */
  @action setCurrentChannelByIndex(index: number) {
    this.preloadChannelsForNewTimeFrame(index)
    const isJump = this.#isJump(index)
    this.currentChannelIndex = index
    const offset = Math.min(Math.max(index, 0) * EPG_ROW_PITCH, getMaxVerticalOffset(this.channels.length))
    if (offset === this.verticalOffset || this.returnToChannel !== NO_INDEX) return
    this.verticalOffset = offset
    moveTo(this.verticalOffsetValue, -offset, isJump)
  }

  setCurrentChannelByNumber(channelNumber: number) {
    // While the number was entered over the guide, channels may have come or gone.
    this.#followRows()
    const index = this.channels.findIndex(({ data }) => data.channelNumber === channelNumber)
    if (index === NO_INDEX) return
    this.returnToChannel = NO_INDEX
    this.setCurrentChannelByIndex(index)
  }

  /** Returns to the remembered row, without moving the grid. */
  focusPendingChannel() {
    this.setCurrentChannelByIndex(this.returnToChannel)
    this.returnToChannel = NO_INDEX
  }

  preloadChannelsForNewTimeFrame(index: number) {
    if (this.#isJump(index)) this.prepareChannels(index - 1, index + 10)
    else {
      const ahead = index < this.currentChannelIndex ? index - 2 : index + 9
      this.prepareChannels(ahead, ahead)
    }
  }

  /** Gives the rows from `first` to `last` their placeholders. */
  @action prepareChannels(first: number, last: number) {
    for (const channel of this.channels.slice(Math.max(first, 0), Math.max(last + 1, 0)))
      this.vordal?.setVisibleTvChannel(channel)
  }

  setChannelVisibility(channel: Linear | undefined, isVisible: boolean) {
    if (!channel) return
    if (isVisible) this.vordal?.setVisibleTvChannel(channel)
    else this.vordal?.setInvisibleTvChannel(channel)
  }

  setProgramVisibility(placeholder: ProgramPlaceholder | undefined, isVisible: boolean) {
    if (!placeholder) return
    if (isVisible) {
      this.#placeholdersOnScreen.add(placeholder)
      this.setVisibleProgramPlaceholders(placeholder)
      debouncedLoadPrograms(this.visibleProgramPlaceholders)
      return
    }
    this.#placeholdersOnScreen.delete(placeholder)
    // Not by id: that is the start time, which channels share at midnight.
    this.visibleProgramPlaceholders = this.visibleProgramPlaceholders.filter(other => other !== placeholder)
  }

  setVisibleProgramPlaceholders(placeholder: ProgramPlaceholder) {
    this.filterVisibleProgramPlaceholders(placeholder)
    this.visibleProgramPlaceholders.push(placeholder)
  }

  filterVisibleProgramPlaceholders({ data: { linearAssetId } }: ProgramPlaceholder) {
    this.visibleProgramPlaceholders = this.visibleProgramPlaceholders.filter(
      ({ data }) => data.linearAssetId !== linearAssetId,
    )
  }

  /** Queues what is still on screen: a row's other day, and what a stopped run or a failure has left. */
  registerPlaceholdersAgain() {
    for (const placeholder of this.#placeholdersOnScreen) this.setVisibleProgramPlaceholders(placeholder)
    debouncedLoadPrograms(this.visibleProgramPlaceholders)
  }

  /** Loads all that is on screen without waiting, and without reporting a failure. */
  preloadVisiblePlaceholders() {
    for (const placeholder of this.#placeholdersOnScreen) this.vordal?.setVisibleProgram(placeholder, true).catch(noop)
  }

  /** What is on the screen and too old loads again. */
  lookAtPrograms() {
    for (const channel of this.channels.slice(this.#topRow, this.#topRow + VISIBLE_CHANNEL_COUNT + 1))
      this.vordal?.lookAtPrograms(channel, this.visibleRightTimeBorder, this.visibleLeftTimeBorder)
  }

  setLoadProgramsFunctionReference(token: symbol) {
    this.loadProgramsFunctionReference = token
  }

  stopLoadingRun() {
    this.setLoadProgramsFunctionReference(Symbol('no loading run'))
  }

  @action setCurrentProgram(program: EpgItem | undefined) {
    this.currentProgram = program
    if (program instanceof Program) selectShelfProgram(program)
  }

  @action scrollToProgramHorizontally(program: EpgItem, toNow = false) {
    this.stopLoadingRun()
    this.setCurrentProgram(program)
    this.setSelectedTime(toNow ? getNow() : getMiddleTime(program))
  }

  @action private open(channelId: number, programId: number | undefined) {
    this.refreshDays()
    this.#followRows()
    if (this.selectedDayIndex === NO_INDEX) this.setSelectedDayIndex(this.nowDayIndex, true)
    if (this.channels.length === 0) return
    // The remembered place can be gone: in a shorter line-up, or weeks later.
    if (Math.max(this.currentChannelIndex, this.returnToChannel) >= this.channels.length) {
      this.returnToChannel = NO_INDEX
      this.currentChannelIndex = NO_INDEX
    }
    const isOutdated = this.selectedTime < (this.daysList[0]?.startDate ?? 0)

    const requested = this.channels.findIndex(({ linearId }) => linearId === channelId)
    const opensOnNow = requested !== NO_INDEX || this.returnToChannel !== NO_INDEX || isOutdated
    if (requested !== NO_INDEX) {
      this.returnToChannel = NO_INDEX
      this.setCurrentChannelByIndex(requested)
      this.returnToChannel = requested
    } else if (this.returnToChannel === NO_INDEX) focusInitialChannel()
    else this.focusPendingChannel()

    this.prepareChannels(this.currentChannelIndex - 1, this.currentChannelIndex + ROWS_BELOW_ON_OPENING)
    if (opensOnNow) {
      const programs = this.currentChannel?.programs
      const asked = requested === NO_INDEX ? undefined : programs?.find(({ id }) => id === programId)
      const program = asked ?? findProgramAt(programs, getNow())
      if (program) this.scrollToProgramHorizontally(program, true)
    } else this.#followPrograms()
    this.setSelectedDayIndex(this.currentDayIndex, true)
  }

  /** Channels have come or gone: the viewer's row stays, and stays where it is on the screen. */
  @action #followRows() {
    if (!this.vordal?.isReadyTvChannel) return
    const before = this.#rows
    const { channels } = this
    this.#rows = channels
    if (before === channels || before.length === 0) return
    const follow = (row: number) => {
      const moved = channels.findIndex(({ id }) => id === before[row]?.id)
      return moved === NO_INDEX ? Math.min(row, channels.length - 1) : moved
    }
    const topRow = this.#topRow
    this.currentChannelIndex = follow(this.currentChannelIndex)
    this.returnToChannel = follow(this.returnToChannel)
    const offset = this.verticalOffset + (follow(topRow) - topRow) * EPG_ROW_PITCH
    this.verticalOffset = Math.min(offset, getMaxVerticalOffset(channels.length))
    this.verticalOffsetValue.setValue(-this.verticalOffset)
    this.prepareChannels(this.#topRow - 1, this.#topRow + ROWS_BELOW_ON_OPENING)
  }

  /** The selection moves on to what has loaded: from a placeholder, or from a programme that the operator has changed. */
  #followPrograms() {
    const { currentProgram } = this
    const programs = this.#selectedChannel?.programs ?? []
    if (currentProgram && programs.includes(currentProgram)) return
    const time = currentProgram instanceof Program ? getTimeWithin(currentProgram) : this.selectedTime
    const program = programs.find(({ id }) => id === currentProgram?.id) ?? findProgramAt(programs, time)
    // Until its row has loaded, a programme stays selected.
    if (program && (program instanceof Program || !(currentProgram instanceof Program))) this.setCurrentProgram(program)
  }

  #isJump(index: number) {
    return Math.abs(index - this.currentChannelIndex) > 1
  }
}

export const epgStore = new EpgStore()

export const debouncedLoadPrograms = createProgramLoader(epgStore)

/** The card above the grid changes only when the viewer rests on a programme. */
export const selectShelfProgram = debounce(
  action((program: Program) => {
    epgStore.currentShelfProgram = program
  }),
  3 * config.EPG_THROTTLE_TIMEOUT,
)

export const focusInitialChannel = action((): void => {
  if (!epgStore.isDaysListFocused) return
  epgStore.setCurrentChannelByIndex(0)
  const program = findProgramAt(epgStore.currentChannel?.programs, epgStore.selectedTime)
  if (program) epgStore.setCurrentProgram(program)
})
