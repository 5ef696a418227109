/*
 * Tests the rules for going on to the next episode with a table of settings and credits offsets.
 * Each row builds the rules, tries four moments of playback and checks which of them start the
 * next episode, when the button shows and whether the series page follows.
 */
import { describe, expect, it } from 'vitest'
import { BingeWatchingRepository } from './BingeWatchingRepository'

const DURATION = 1000

const createRules = (enableBingeWatchingUi: boolean, enableAutomaticNextEpisode: boolean, enableNextEpisode = true) =>
  new BingeWatchingRepository({
    bingeWatching: {
      enableNextEpisode,
      enableBingeWatchingUi,
      enableAutomaticNextEpisode,
      automaticNextEpisodeStartTime: 7,
      nextEpisodeMaxCountdownTime: 7,
      skipIntroMaxCountdownTime: 7,
      skipRecapMaxCountdownTime: 7,
    },
  })

describe('BingeWatchingRepository', () => {
  // Without a credits offset the button shows at 1000 - 7 = 993. An offset of 30 shows it at 30 if
  // controls are on.
  it.each([
    { ui: true, automatic: true, offset: 30, button: 30, startsOn: ['watchNow', 'endOfCredits'] },
    { ui: true, automatic: true, offset: undefined, button: 993, startsOn: ['watchNow'] },
    { ui: true, automatic: false, offset: 0, button: undefined, startsOn: ['end', 'endOfCredits'] },
    { ui: false, automatic: true, offset: 30, button: undefined, startsOn: ['end', 'endOfCredits'] },
    { ui: false, automatic: true, offset: -1, button: undefined, startsOn: [] },
    { ui: true, automatic: true, offset: -5, button: undefined, startsOn: [] },
  ])('with controls $ui, countdown $automatic, credits at $offset', ({ ui, automatic, offset, button, startsOn }) => {
    const rules = createRules(ui, automatic)
    const asset = { creditStartOffset: offset }
    const starts = {
      watchNow: rules.startTime(asset, 1, DURATION, { watchNow: true }),
      duringCredits: rules.startTime(asset, DURATION - 1, DURATION, { watchCredits: true }),
      end: rules.startTime(asset, DURATION, DURATION),
      endOfCredits: rules.startTime(asset, DURATION, DURATION, { watchCredits: true }),
    }
    expect(Object.entries(starts).flatMap(([when, doesStart]) => (doesStart ? when : []))).toEqual(startsOn)
    expect(rules.showNextButtonTime(asset, DURATION)).toBe(button)
    expect(rules.returnSeriesPage(asset)).toBe(offset === -1)
    // With next episodes switched off, the series page follows whatever the offset is.
    expect(createRules(ui, automatic, false).returnSeriesPage(asset)).toBe(true)
  })
})
