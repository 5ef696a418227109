/*
 * Pins the wording and timing rules of programmes to a clock that stands still. Test programmes
 * are built from minute offsets to one `NOW`, and the system time is set to the same value before
 * each test, so an offset of 0 lands exactly on a boundary. The later groups compare whole strings
 * and numbers, which also covers blanks, separators and rounding.
 */
import { Program } from '@integration'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { getImageByHeight } from '@/ui/images/getImageByHeight'
import { withDemoViewer } from '../../integration/testing/demoViewer'
import { programRecord } from '../../integration/testing/entityRecords'
import { formatDuration } from './formatDuration'
import { getProgramState } from './programState'
import { getProgramInfo, getProgramTitle } from './programTexts'
import { getSeasonEpisodeString, getSeasonEpisodeText } from './seasonEpisode'

const MINUTE_MS = 60_000
const NOW = Date.now()

/**
 * `fields` is spread last, so a case can override even the two times.
 */
const airing = (startMinute: number, endMinute: number, fields = {}) =>
  new Program(
    programRecord({ startDate: NOW + startMinute * MINUTE_MS, endDate: NOW + endMinute * MINUTE_MS, ...fields }),
  )

withDemoViewer()
beforeEach(() => vi.setSystemTime(NOW))
afterEach(() => vi.useRealTimers())

describe('programmes by the clock', () => {
  // A start at minute 0 equals the clock, so it is neither ahead of it nor behind it and falls
  // through to PAST. An end at minute 0 does the same.
  it.each([
    { start: 1, end: 60, state: 'FUTURE' },
    { start: 0, end: 60, state: 'PAST' },
    { start: -1, end: 60, state: 'LIVE' },
    { start: -60, end: 0, state: 'PAST' },
  ])('from minute $start to $end is $state', ({ start, end, state }) => {
    expect(getProgramState(airing(start, end))).toBe(state)
  })

  it('titles a gap in the guide by its time', () => {
    expect([airing(-60, -1, { notFound: true }), airing(-1, 60, { notFound: true })].map(getProgramTitle)).toEqual([
      'No programme information',
      'Programme to be announced',
    ])
  })
})

describe('texts', () => {
  // `guide` keeps a season 0 and `button` drops it. An episode number alone leaves `guide` empty,
  // since that needs a season or a name.
  it.each([
    { fields: { seasonNumber: 2, episodeNumber: 5, episodeName: 'Pilot' }, guide: 'S2:E5 Pilot', button: 'S2:E5' },
    { fields: { seasonNumber: 0, episodeNumber: 5, episodeName: 'Pilot' }, guide: 'S0:E5 Pilot', button: 'E5' },
    { fields: { episodeNumber: 5 }, guide: '', button: 'E5' },
    { fields: { episodeName: 'Pilot' }, guide: 'Pilot', button: '' },
    { fields: { seasonNumber: 2, isGroupedSeries: true }, guide: '', button: 'S2' },
  ])('words $fields', ({ fields, guide, button }) => {
    const program = airing(0, 1, fields)
    expect([getSeasonEpisodeString(program), getSeasonEpisodeText(program)]).toEqual([guide, button])
  })

  it('joins the info line', () => {
    // 44.2 minutes round up to 45. A duration of 0 adds no part, and an empty line gets no closing
    // blank.
    const fields = { seasonNumber: 1, episodeNumber: 4, metas: { Year: 2019 }, duration: 44.2 * MINUTE_MS }
    expect([airing(0, 1, fields), airing(0, 1, { duration: 0 })].map(getProgramInfo)).toEqual(['S1:E4, 2019, 45m ', ''])
  })

  it('counts a started unit in full', () => {
    expect([formatDuration(61_000, 'min'), formatDuration(90, 'minHour'), formatDuration(3601, 'secHour')]).toEqual([
      2, 2, 2,
    ])
  })
})

it('requests a picture at twice its size and in its exact ratio', () => {
  const images = { '16x9': { url: 'U' } }
  // Twice 22 is 44, whose 16:9 width of 78.2 becomes 79. Half of that, 39.5, is the width to lay
  // out.
  expect(getImageByHeight(images, '16x9', 22)).toEqual({ url: 'U/height/44/width/79', width: 39.5, height: 22 })
  expect(getImageByHeight(images, '2x3', 22)).toBeUndefined()
})
