/*
 * Checks the subtitle with and without a full episode number, and for a mosaic.
 */
import { expect, it } from 'vitest'
import { getSubtitle } from './getSubtitle'

// Episode 0 counts as no number, which leaves the episode's title alone.
it.each([
  { metas: { seasonNumber: 2, episodeNumber: 5, episodeTitle: 'Pilot' }, text: 'S2:E5 Pilot' },
  { metas: { seasonNumber: 2, episodeNumber: 0, episodeTitle: 'Pilot' }, text: 'Pilot' },
  { metas: { title: 'News' }, text: '' },
  { metas: { title: 'Court 2', seasonNumber: 2, episodeNumber: 5 }, isMosaic: true, text: 'Court 2' },
])('gives "$text"', ({ metas, isMosaic = false, text }) => {
  expect(getSubtitle(metas, isMosaic)).toBe(text)
})
