/*
 * Builds the whole demo state once, at a fixed time, and checks the recordings it starts with. The
 * tests share that state and only read it, so their order doesn't matter.
 */
import { describe, expect, it } from 'vitest'
import { buildCatalogue } from '../catalogue/buildCatalogue'
import { createDemoState } from './createDemoState'
import type { User } from './DemoState'
import { availableQuota, recordingStatus } from './recordings'

/**
 * Months count from zero, so this is 10 March 2026, 12:20 local time.
 */
const NOW = new Date(2026, 2, 10, 12, 20)
const now = NOW.getTime() / 1000
const catalogue = buildCatalogue(NOW)
const state = createDemoState(catalogue, now)
const find = (name: string) => [...state.users.values()].find(({ username }) => username === name) as Required<User>

describe('the demo household', () => {
  const { household } = find('alex')
  const recordings = [...household.recordings.values()]

  it('has a recording in every state', () => {
    // Compares whole sets, so an unexpected status such as DELETED fails as well as a missing one.
    expect(new Set(recordings.map(recording => recordingStatus(recording, now)))).toEqual(
      new Set(['SCHEDULED', 'RECORDING', 'RECORDED', 'FAILED']),
    )
  })

  it('records each episode of a series once, whatever is repeated', () => {
    const episodes = recordings
      .filter(({ type }) => type === 'SERIES')
      .map(({ programme: { metas } }) => `${metas.SeasonNumber?.value}/${metas.EpisodeNumber?.value}`)
    // Without this, an empty list would pass the uniqueness check below.
    expect(episodes.length).toBeGreaterThan(5)
    expect(new Set(episodes).size).toBe(episodes.length)
  })
})

it('has an account whose recorder is nearly full', () => {
  expect(availableQuota(find('hoarder').household, now)).toBe(1200)
})
