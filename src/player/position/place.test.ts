import { expect, it, vi } from 'vitest'
import { appStore, assertPresence } from '../../../integration'
import { film } from '../../../integration/testing/demoTitles'
import { appStateStore } from '../../stores/appStateStore'
import { playVOD } from '../control/playEntries'
import { playerStore } from '../PlayerStore'
import { waitUntil, withPlayer } from '../testing/withPlayer'

const player = withPlayer()
const { id } = film('Harbour Lights')

const getBookmarks = () =>
  assertPresence([...player.service.state.users.values()].find(({ username }) => username === 'nightowl')).bookmarks
const getHeld = () => getBookmarks().get(`media:${id}`)

it.each([
  { what: 'that another device has reached meanwhile', elsewhere: 3600, hours: 10, goesOnAt: 3600 },
  { what: 'that it was left at, without another device', elsewhere: undefined, hours: 10, goesOnAt: 600 },
  { what: 'that it was left at, however old the one of the service', isDown: true, hours: 10, goesOnAt: 600 },
])('a film goes on at the place $what', async ({ elsewhere, isDown, hours, goesOnAt }) => {
  player.openPlayerScreen()
  playVOD({ id })
  const stream = await player.startStream()
  await waitUntil(() => getHeld())
  const endFault = isDown && player.service.addFault({ action: 'bookmark/add', code: '4711' })
  stream.advance(600)
  await waitUntil(() => playerStore.progress === 600_000)
  appStateStore.setAppState('background')
  if (!isDown) await waitUntil(() => getHeld()?.position === 600)
  if (endFault) endFault()
  vi.setSystemTime(Date.now() + hours * 3_600_000)
  if (elsewhere) Object.assign(getHeld() ?? {}, { position: elsewhere })
  appStateStore.setAppState('active')
  expect((await player.startStream()).media.startPosition).toBe(goesOnAt)
})

it.each([
  { what: 'reaches the service once it is back', elsewhere: undefined, held: 600 },
  { what: 'is dropped where another device has gone on', elsewhere: 3600, held: 3600 },
])('a last place that got lost in an outage $what', async ({ elsewhere, held }) => {
  player.openPlayerScreen()
  playVOD({ id })
  const stream = await player.startStream()
  await waitUntil(() => getHeld())
  const endFault = player.service.addFault({ action: 'bookmark/add', code: '4711' })
  stream.advance(600)
  await waitUntil(() => playerStore.progress === 600_000)
  appStateStore.setAppState('background')
  await waitUntil(() => appStore.missingLoads.isMissing(`place in ${id}`))
  if (elsewhere) Object.assign(getHeld() ?? {}, { position: elsewhere })
  endFault()
  await appStore.missingLoads.retryAll()
  expect(getHeld()?.position).toBe(held)
})
