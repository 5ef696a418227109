import { appStore } from '@integration'
import { runInAction } from 'mobx'
import { expect, it } from 'vitest'
import { playVOD } from './control/playEntries'
import { getSavedMaxBitrate } from './options/bitrateCap'
import { playerStore } from './PlayerStore'
import { waitUntil, withPlayer } from './testing/withPlayer'

const player = withPlayer()
const FILM = 20116

it('shows no subtitles once the viewer has chosen so in the settings', async () => {
  await appStore.localizationStore.setSubTitleLanguage('')
  playVOD({ id: FILM })
  const stream = await waitUntil(() => player.getOpenStreams()[0])
  // As the languages of the player's set-up would have it.
  for (const track of stream.tracks.text) track.isSelected = track.language === 'ger'
  stream.start()
  await waitUntil(() => playerStore.textTracks.some(({ language, isSelected }) => isSelected && language === 'none'))
  expect(stream.tracks.text.some(({ isSelected }) => isSelected)).toBe(false)
})

it.each([
  { chosen: 8, cap: 8e6 },
  { chosen: 0, cap: 0 },
])('keeps the picture quality $chosen after a restart', ({ chosen, cap }) => {
  runInAction(() => {
    appStore.userStore.userBitrate = chosen
  })
  expect(getSavedMaxBitrate()).toBe(cap)
})
