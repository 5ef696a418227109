/*
 * Drives the guide through its key handlers, without a screen, and reads the outcome from
 * `epgStore`. Most tests open the guide on a row with `openOn`, press keys, and compare the
 * selected channel, time and day. Where a real programme matters, `loadSelection` first replaces
 * the placeholder. The later groups change the channels, the programmes, the clock or the account
 * while the guide is in use.
 */
import { assertPresence, Program, ProgramPlaceholder, startOfDay, stores } from '@integration'
import { when } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { epgStore } from '@/guide/EpgStore'
import { EPG_ROW_PITCH } from '@/guide/geometry'
import { findProgramAt } from '@/guide/programSearch'
import { scrollToInputtedChannel } from '@/guide/selection'
import { navigationServices } from '@/navigation/navigationServices'
import { playerStore } from '@/player/PlayerStore'
import { waitUntil, withPlayer } from '@/player/testing/withPlayer'
import { handleBackKey, keyHandlers } from './keyHandlers'

const player = withPlayer()

const KEYS = {
  up: rcuKeys.RCU_UP_KEY,
  down: rcuKeys.RCU_DOWN_KEY,
  left: rcuKeys.RCU_LEFT_KEY,
  right: rcuKeys.RCU_RIGHT_KEY,
  ok: rcuKeys.RCU_OK_KEY,
  pageUp: rcuKeys.RCU_CHANNEL_UP_KEY,
  pageDown: rcuKeys.RCU_CHANNEL_DOWN_KEY,
  forward: rcuKeys.RCU_FORWARD_KEY,
  rewind: rcuKeys.RCU_REWIND_KEY,
  guide: rcuKeys.RCU_EPG_KEY,
  play: rcuKeys.RCU_PLAY_PAUSE_KEY,
}
/**
 * The back key isn't in `KEYS`, since it has a handler of its own outside the map.
 */
type Key = keyof typeof KEYS | 'back'

/**
 * Presses the keys in order, without waiting in between. A key that has no handler does nothing.
 */
const press = (...keys: Key[]) => {
  for (const key of keys) (key === 'back' ? handleBackKey : keyHandlers.get(KEYS[key]))?.()
}

/** As the screen does: with the playing channel, and again once that parameter is cleared. */
const openOn = async (row: number) => {
  // The order matters: the rows can be looked up only once the channels are ready. A negative row
  // counts from the end, so -1 is the last channel.
  epgStore.storeCreate()
  epgStore.loadEPGData()
  await when(() => Boolean(epgStore.vordal?.isReadyTvChannel))
  epgStore.focus(epgStore.channels.at(row)?.linearId)
  epgStore.focus()
}

/**
 * Asks for the selected programme, then waits until the selection is a loaded `Program` and
 * returns it. The selection must exist beforehand, even if only as a placeholder.
 */
const loadSelection = async () => {
  await epgStore.vordal?.setVisibleProgram(assertPresence(epgStore.currentProgram))
  return waitUntil(() => epgStore.currentProgram instanceof Program && epgStore.currentProgram)
}

/**
 * A time on the day that lies `dayOffset` days from today: `timeOn(1, 8)` is tomorrow at 8:00, and
 * `timeOn(-2, 15, 10)` is 15:10 two days ago.
 */
const timeOn = (dayOffset: number, hour: number, minute = 0) =>
  new Date(startOfDay(Date.now(), dayOffset)).setHours(hour, minute)

/**
 * Checks that time, programme and day agree with each other. The time is compared exactly, so a
 * caller that passes `Date.now()` relies on the clock standing still.
 */
const expectSelectionAt = (time: number) => {
  expect(epgStore.selectedTime).toBe(time)
  expect(epgStore.currentProgram).toBe(findProgramAt(epgStore.currentChannel?.programs, time))
  expect(epgStore.selectedDayIndex).toBe(epgStore.currentDayIndex)
}

// The timings of `Animated` ask for frames.
beforeEach(() => {
  // The stub never calls back, so no animation advances during a test.
  vi.stubGlobal('requestAnimationFrame', () => 0)
  vi.stubGlobal('cancelAnimationFrame', () => {})
})
// The store is shared by the tests, so each one has to leave the guide unfocused.
afterEach(() => epgStore.unfocus())

// A page is six rows: 9 leads to 3, and 3 leads to 9, then one down to 10. Near an end a page that
// doesn't fit leaves the row alone (4 and -6), while from the very first or last row it wraps
// round. A single step down from the last row doesn't wrap.
it.each<{ from: number; keys: Key[]; to: number }>([
  { from: 4, keys: ['pageUp'], to: 4 },
  { from: 9, keys: ['pageUp'], to: 3 },
  { from: 0, keys: ['pageUp'], to: -1 },
  { from: 3, keys: ['pageDown', 'down'], to: 10 },
  { from: -6, keys: ['pageDown'], to: -6 },
  { from: -1, keys: ['pageDown'], to: 0 },
  { from: -1, keys: ['down'], to: -1 },
  { from: 0, keys: ['up', 'up', 'down'], to: 0 },
  { from: 12, keys: ['back', 'pageDown', 'up'], to: 11 },
])('$keys lead from row $from to row $to', async ({ from, keys, to }) => {
  await openOn(from)
  press(...keys)
  expect(epgStore.currentChannel).toBe(epgStore.channels.at(to))
  expect(epgStore.verticalOffset).toBe(epgStore.currentChannelIndex * EPG_ROW_PITCH)
  expectSelectionAt(Date.now())
})

// Forward and rewind go to 8:00 of the next or previous day, and nine presses still end on day 6.
// Days picked in the bar keep 15:10, except that the step to the right leads to 19:00 today. The
// guide key returns to the present.
it.each<{ keys: Key[]; day: number; time: [hour: number, minute?: number] }>([
  { keys: ['forward'], day: 1, time: [8] },
  { keys: ['forward', 'rewind'], day: 0, time: [8] },
  { keys: Array(9).fill('forward'), day: 6, time: [8] },
  { keys: ['back', 'left', 'left', 'ok'], day: -2, time: [15, 10] },
  { keys: ['back', 'right', 'ok'], day: 0, time: [19] },
  { keys: ['back', 'left', 'left', 'down'], day: -2, time: [15, 10] },
  { keys: ['rewind', 'guide'], day: 0, time: [15, 10] },
])('$keys lead to day $day at $time', async ({ keys, day, time }) => {
  await openOn(2)
  press(...keys)
  expect(epgStore.currentChannelIndex).toBe(2)
  expectSelectionAt(timeOn(day, ...time))
})

// The upper channel has its programme of two days ago loaded, the lower one hasn't. The move down
// must end on a placeholder at the same time, and not on a loaded programme of today.
it('stays on its day when the next channel has only today loaded', async () => {
  await openOn(1)
  await loadSelection()
  press('up', 'rewind', 'rewind')
  await loadSelection()
  press('down')
  expect(epgStore.currentProgram).toBeInstanceOf(ProgramPlaceholder)
  expectSelectionAt(timeOn(-2, 8))
})

it('replaces a selected placeholder under the days bar, too', async () => {
  await openOn(2)
  press('rewind')
  const placeholder = epgStore.currentProgram
  // Leaves the grid while the placeholder is still selected, so its replacement arrives with the
  // days bar in focus.
  press('back')
  expect(placeholder).toBeInstanceOf(ProgramPlaceholder)
  await loadSelection()
  expect(epgStore.currentProgram).toBe(findProgramAt(epgStore.channels[2]?.programs, timeOn(-1, 8)))
})

it('moves the grid to an entered number, also from the days bar', async () => {
  await openOn(0)
  press('back')
  scrollToInputtedChannel({ channelNumber: 105 })
  // No channel has this number, so the selection stays on 105.
  scrollToInputtedChannel({ channelNumber: 9999 })
  expect(epgStore.currentChannel?.channelNumber).toBe(105)
  expect(epgStore.verticalOffset).toBe(epgStore.currentChannelIndex * EPG_ROW_PITCH)
})

// `plays` names the store's field that should reach the player. When it is undefined, as for a
// programme still to come, no player opens.
it.each<{ keys: Key[]; plays: 'currentChannel' | 'currentProgram' | undefined }>([
  { keys: [], plays: 'currentChannel' },
  { keys: ['left', 'left'], plays: 'currentProgram' },
  { keys: ['right'], plays: undefined },
])('after $keys the play key plays $plays', async ({ keys, plays }) => {
  await openOn(0)
  await loadSelection()
  press(...keys, 'play')
  expect(navigationServices.getCurrentScreen()).toBe(plays ? 'PlayerScreen' : 'BaseScreen')
  if (plays) expect(playerStore.pendingAsset).toBe(epgStore[plays])
})

describe('while the guide is open', () => {
  /** Channel 31 belongs to a plan that the household doesn't have. */
  const setRight = (isEntitled: boolean) => {
    const { linearRepository } = stores
    const id = assertPresence(linearRepository.linears.find(({ channelNumber }) => channelNumber === 31)).id
    const others = [...assertPresence(linearRepository.entitledIds)].filter(other => other !== id)
    // Assigns a new set instead of changing the old one. The id was filtered out beforehand, so
    // taking the right away is simply leaving it out.
    linearRepository.entitledIds = new Set(isEntitled ? [...others, id] : others)
  }

  it.each<{ from: string; keys: Key[] }>([
    { from: 'the grid', keys: [] },
    { from: 'the days bar', keys: ['back'] },
  ])('seen from $from, a channel that comes or goes above leaves the row in place', async ({ keys }) => {
    await openOn(0)
    scrollToInputtedChannel({ channelNumber: 33 })
    await loadSelection()
    press(...keys)
    const { length } = epgStore.channels
    const readPlace = () => {
      const { currentProgram, currentChannelIndex, returnToChannel, verticalOffset, channels } = epgStore
      // The larger index is taken as the row, so one reading serves the grid and the days bar
      // alike.
      const row = Math.max(currentChannelIndex, returnToChannel)
      // Zero means that the row is the topmost one: row 12 with an offset of 12 pitches has none
      // above it.
      return { channel: channels[row]?.channelNumber, currentProgram, rowsAbove: row - verticalOffset / EPG_ROW_PITCH }
    }
    const place = readPlace()
    expect(place).toMatchObject({ channel: 33, rowsAbove: 0 })
    // First the channel comes, which makes the list one longer than at the start, then it goes
    // again. Channel 33 lies below it, so its index shifts both times while its place on screen
    // must not.
    for (const isEntitled of [true, false]) {
      setRight(isEntitled)
      expect(epgStore.channels).toHaveLength(length + Number(isEntitled))
      expect(readPlace()).toEqual(place)
    }
  })

  it('a channel that comes while its number is entered over the guide is the one that opens', async () => {
    await openOn(0)
    epgStore.unfocus()
    setRight(true)
    scrollToInputtedChannel({ channelNumber: 31 })
    // Focusing without an id has to keep the channel that was entered while the guide was out of
    // focus.
    epgStore.focus()
    expect(epgStore.currentChannel?.channelNumber).toBe(31)
  })

  // The right is given before the guide opens, so that channel 31 can be selected at all.
  it('the channel below takes the place of a selected one that goes', async () => {
    setRight(true)
    await openOn(0)
    scrollToInputtedChannel({ channelNumber: 31 })
    setRight(false)
    expect(epgStore.currentChannel?.channelNumber).toBe(32)
    expect(epgStore.currentChannel?.programs).toContain(epgStore.currentProgram)
  })

  it('a corrected programme takes the place of the selected one', async () => {
    await openOn(0)
    const { data } = await loadSelection()
    const channel = assertPresence(epgStore.currentChannel)
    const replaceBy = (fields: Partial<typeof data>) => {
      const corrected = new Program({ ...data, ...fields })
      // Replaces the selected programme by identity in a new array, as an update of the schedule
      // would.
      channel.programs = channel.programs.map(item => (item === epgStore.currentProgram ? corrected : item))
      expect(epgStore.currentProgram).toBe(corrected)
    }
    replaceBy({ title: 'Corrected' })
    // A different id at the same times: the selection must follow the time and not the id.
    replaceBy({ id: 1, title: 'Another' })
  })
})

describe('as time passes', () => {
  it('drops the evening at prime time, and moves "now" on at midnight', async () => {
    await openOn(0)
    press('back', 'right')
    // At 19:00 the evening entry that was selected leaves the bar, and the selection passes to
    // "now".
    vi.setSystemTime(timeOn(0, 19))
    epgStore.refreshDays()
    expect(epgStore.daysList.map(({ type }) => type)).not.toContain('evening')
    expect(epgStore.selectedDayIndex).toBe(epgStore.nowDayIndex)
    vi.setSystemTime(timeOn(1, 0))
    epgStore.refreshDays()
    // After midnight "now" belongs to the new day, and the selection stays on the day before it.
    expect(epgStore.selectedDayIndex).toBe(epgStore.nowDayIndex - 1)
  })

  it('opens on the present weeks later', async () => {
    await openOn(3)
    vi.setSystemTime(timeOn(40, 12, 7))
    // Focuses again without loading anew, so the selected time has to come from the clock and not
    // from the first opening.
    epgStore.focus()
    expectSelectionAt(Date.now())
    expect(epgStore.currentProgram?.data.endDate).toBeGreaterThan(Date.now())
  })

  it('takes the new page store after a sign-in, and keeps its anchor', async () => {
    await openOn(3)
    const { vordal, anchorTime } = epgStore
    // Moves the clock between the two openings; an anchor taken from the present would differ at
    // the second one.
    vi.setSystemTime(timeOn(0, 16))
    await player.signInAs('alex')
    await openOn(3)
    expect(epgStore.vordal).not.toBe(vordal)
    expect(epgStore.anchorTime).toBe(anchorTime)
    await loadSelection()
    expectSelectionAt(Date.now())
  })
})
