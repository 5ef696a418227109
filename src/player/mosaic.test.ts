import { appStore, assertPresence, Linear } from '@integration'
import { beforeEach, expect, it, vi } from 'vitest'
import { navigationServices } from '@/navigation/navigationServices'
import { configStore } from '@/stores/configStore'
import { featureFlags } from '@/stores/featureFlags'
import { film } from '../../integration/testing/demoTitles'
import { playLive } from './control/play'
import { playMosaicLive, playVOD } from './control/playEntries'
import { goToMosaicScreen } from './goToMosaicScreen'
import { playerStore } from './PlayerStore'
import { waitUntil, withPlayer } from './testing/withPlayer'

const player = withPlayer()
const MOSAIC_CHANNEL = 32

beforeEach(() => configStore.setFeatureFlags({ ...featureFlags }))

const findMosaicEvent = async () => {
  const channel = player.getChannel(MOSAIC_CHANNEL)
  const programs = await player.getPrograms(channel.id, true)
  return { channel, event: assertPresence(programs.find(({ mosaicInfo }) => mosaicInfo.type === 'mosaic')) }
}

it("plays one stream of a mosaic, the mosaic itself on the mosaic's screen, and then a film as no mosaic", async () => {
  const { channel, event } = await findMosaicEvent()
  vi.setSystemTime(event.startDate + 600_000)
  const [, second] = assertPresence(event.mosaicInfo.mosaicChannelsInfo)
  playLive({ externalId: second?.channelExternalId })
  await player.startStream()
  expect(playerStore).toMatchObject({ isMosaic: true, mosaicAssetId: channel.id })
  expect(playerStore.asset?.data).toMatchObject({ externalId: second?.channelExternalId })

  goToMosaicScreen(channel.id)
  playLive({ id: channel.id })
  expect((await player.startStream()).media.url).toContain(`/live/${channel.id}/`)

  // As on the way back from one of its streams.
  playMosaicLive({ id: channel.id })
  expect((await player.startStream()).media.url).toContain(`/live/${channel.id}/`)
  await player.setAgeLimit(7)
  Object.defineProperty(
    assertPresence(playerStore.asset instanceof Linear && playerStore.asset.currentProgram),
    'parentalRating',
    { value: 16 },
  )
  playMosaicLive({ id: channel.id })
  await player.waitForPinPopup()
  expect(player.getOpenStreams()).toEqual([])

  playVOD({ id: film('Harbour Lights').id })
  await player.startStream()
  expect(playerStore).toMatchObject({ isMosaic: false, mosaicHiddenChannels: [] })
})

it("leaves the mosaic's screen for the player when the event ends", async () => {
  const { channel, event } = await findMosaicEvent()
  vi.setSystemTime(event.endDate - 600_000)
  goToMosaicScreen(channel.id)
  playLive({ id: channel.id })
  const stream = await player.startStream()
  vi.setSystemTime(event.endDate + 1000)
  await waitUntil(() => {
    stream.advance(1)
    vi.setSystemTime(Date.now() + 1000)
    return navigationServices.getCurrentScreen() === 'PlayerScreen'
  })
  expect(navigationServices.isInHistory('MosaicScreen')).toBe(false)
  expect(playerStore.pendingAsset).toBe(appStore.playoutStoreV2.currentAsset)
  expect(playerStore.isMosaic).toBe(false)
})
