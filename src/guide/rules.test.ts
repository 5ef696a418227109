/*
 * Checks the guide's rules for days, search, row layout, loading and colours against worked
 * values. Rows are built from placeholders whose times are hours counted from one UTC midnight,
 * while the tests of days set the clock in local time. Expected widths come from the geometry
 * helpers, so they follow the screen's size.
 */
import { ProgramPlaceholder } from '@integration'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { dip } from '@/platform/device'
import { defaultTheme } from '@/ui/theme/Theme'
import { createProgramLoader } from './createProgramLoader'
import { findDayIndex, generateEPGDays, getTimeOnDay } from './days'
import { defineEPGTheme } from './defineEPGTheme'
import { EPG_CENTER_X, getEpgHourWidth } from './geometry'
import { findProgramAt, searchForProgramByTime } from './programSearch'
import { getProgramsWithCalculatedLayout } from './rowLayout'

const HOUR_MS = 3_600_000
/**
 * Months count from 0, so 5 is June. Fractions and negative hours work too: 12.5 is 12:30.
 */
const at = (hour: number) => Date.UTC(2026, 5, 10) + hour * HOUR_MS
/**
 * The start hour doubles as the id, so expectations can name a cell by its hour.
 */
const slot = (start: number, end: number, linearAssetId = 1) =>
  new ProgramPlaceholder({ id: start, startDate: at(start), endDate: at(end), linearAssetId })

afterEach(() => {
  // Also gives back the real date after `setSystemTime`, which the tests of days call without fake
  // timers.
  vi.useRealTimers()
  vi.unstubAllEnvs()
})

describe('the days', () => {
  it.each([
    { hour: 14, primeTime: 20, today: ['now', 'evening'] },
    { hour: 20, primeTime: 20, today: ['now'] },
    { hour: 14, primeTime: undefined, today: ['now'] },
  ])('split today into $today at $hour o’clock with prime time $primeTime', ({ hour, primeTime, today }) => {
    vi.setSystemTime(new Date(2026, 5, 10, hour))
    const days = generateEPGDays(7, 6, primeTime)
    // Seven days back are six dated ones and yesterday; six forward are tomorrow and five dated
    // ones.
    expect(days.map(({ type }) => type)).toEqual([...Array(7).fill('general'), ...today, ...Array(6).fill('general')])
    // Every entry starts one millisecond after the one before it ends, also where today is split
    // at prime time.
    expect(days.slice(1).map(({ startDate }) => startDate - 1)).toEqual(days.slice(0, -1).map(({ endDate }) => endDate))
    // Index 7 is today's first entry, after the seven past days.
    expect([0, Date.now(), Infinity].map(time => findDayIndex(days, time))).toEqual([0, 7, days.length - 1])
  })

  it.each([
    { eve: '2026-03-28T21:37', hours: 23 },
    { eve: '2026-10-24T21:37', hours: 25 },
  ])('keep the time of day on a day of $hours hours', ({ eve, hours }) => {
    // In Berlin the clocks change in the night after each eve, so tomorrow is the short or long
    // day.
    vi.stubEnv('TZ', 'Europe/Berlin')
    vi.setSystemTime(new Date(eve))
    const [tomorrow] = generateEPGDays(1, 1, 20).slice(-1)
    if (!tomorrow) throw new Error('No days')
    expect(tomorrow.endDate + 1 - tomorrow.startDate).toBe(hours * HOUR_MS)
    // From 21:37 to 21:37 spans the change, so the distance equals that day's length.
    expect(getTimeOnDay(tomorrow, Date.now()) - Date.now()).toBe(hours * HOUR_MS)
  })
})

describe('the search', () => {
  const programs = [slot(10, 11), slot(11, 12), slot(12, 13)]

  // At 9, three items are probed at index 1, then 0, which is also the upper bound and is
  // returned. Two are probed at 0 first, and the search runs out.
  it.each([
    { length: 3, hour: 12.5, index: 2 },
    { length: 3, hour: 14, index: 2 },
    { length: 3, hour: 9, index: 0 },
    { length: 2, hour: 9, index: undefined },
    { length: 0, hour: 9, index: undefined },
  ])('in $length items finds $index at $hour', ({ length, hour, index }) => {
    expect(searchForProgramByTime(programs.slice(0, length), at(hour))?.index).toBe(index)
  })

  it('takes the programme that begins where two meet', () => {
    // The item from 11 to 12 also covers 12 itself, so the second case depends on the added
    // millisecond.
    expect([11, 12].map(hour => findProgramAt(programs, at(hour))?.id)).toEqual([11, 12])
  })
})

describe('a row', () => {
  const programs = [slot(10, 11), slot(11, 12.5), slot(12.5, 14), slot(14, 15)]
  // The edges lie 1.75 hours either side of the centre, together the 210 minutes of a television
  // screen by default.
  const layOut = (anchorTime: number, center: number, items = programs) =>
    getProgramsWithCalculatedLayout({
      programs: items,
      anchorTime,
      now: at(12),
      visibleLeftTimeBorder: at(center + 1.75),
      visibleRightTimeBorder: at(center - 1.75),
    })

  it('holds the cells from edge to edge, each a gap narrower than its time', () => {
    // The window runs from 10:15 to 13:45, so the item at 14 stays out.
    const items = layOut(at(12), 12)
    expect(items.map(({ metas, isFutureProgram }) => [metas.id, isFutureProgram])).toEqual([
      [10, false],
      [11, false],
      [12.5, true],
    ])
    expect(items[0]?.viewWidth).toBe(Math.round(Math.floor(getEpgHourWidth()) - dip(5)))
  })

  it.each([
    { minute: 24 * 60, hasHole: false },
    { minute: 12 * 60, hasHole: true },
  ])('with a minute missing before minute $minute of the day has a hole: $hasHole', ({ minute, hasHole }) => {
    // `minute` is in local time and `at` counts from UTC midnight, so the difference converts one
    // to the other.
    const hour = (new Date(2026, 5, 10, 0, minute).getTime() - at(0)) / HOUR_MS
    // Both items span an hour less the missing minute or a full hour. Before midnight the first
    // cell is stretched to match; before noon it stays narrower.
    const [before, after] = layOut(at(hour), hour, [slot(hour - 1, hour - 1 / 60), slot(hour, hour + 1)])
    expect(before?.viewWidth !== after?.viewWidth).toBe(hasHole)
  })

  it('is in its place when it begins weeks after the anchor, and after the screen’s edge', () => {
    // The anchor precedes both items and the search finds nothing, so places are measured from the
    // anchor itself: 10 - (-1000) = 1010 hours.
    const [first] = layOut(at(-1000), 10, programs.slice(0, 2))
    expect(first?.leftOffset).toBeCloseTo(EPG_CENTER_X + 1010 * getEpgHourWidth())
  })
})

it('loads channel after channel once the grid rests, until the token changes', async () => {
  vi.useFakeTimers()
  const loaded: number[] = []
  const store = {
    vordal: {
      setVisibleProgram: async ({ data }: ProgramPlaceholder) => void loaded.push(data.linearAssetId),
    },
    loadProgramsFunctionReference: Symbol(),
    // The loader compares this field with its own token before each channel, so the setter has to
    // store it.
    setLoadProgramsFunctionReference(token: symbol) {
      store.loadProgramsFunctionReference = token
    },
    filterVisibleProgramPlaceholders() {},
  }
  createProgramLoader(store)([7, 2, 5].map(channel => slot(10, 11, channel)))
  await vi.advanceTimersByTimeAsync(499)
  expect(loaded).toEqual([])
  // Now at 700 ms: channel 2 went at 500 and channel 5 at 700. Channel 7 would follow at 900, but
  // the token changes first.
  await vi.advanceTimersByTimeAsync(201)
  expect(loaded).toEqual([2, 5])
  store.setLoadProgramsFunctionReference(Symbol())
  await vi.runAllTimersAsync()
  expect(loaded).toEqual([2, 5])
})

it('derives greys from a black background', () => {
  // Black has saturation and lightness 0, so the added lightness alone shows: 0.1 of 255 gives 1a,
  // 0.2 gives 33, and alpha 0.7 gives b2.
  expect(defineEPGTheme(defaultTheme())).toMatchObject({
    daysGradientStartColor: '#000000ff',
    channelBackgroundColor: '#1a1a1aff',
    livePastProgramBackgroundColor: '#333333b2',
  })
})
