import { appStore, assertPresence } from '@integration'
import { when } from 'mobx'
import { expect, it, vi } from 'vitest'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { navigationServices } from '@/navigation/navigationServices'
import { picture } from '@/picture/picture'
import { playAsset } from '../control/playAsset'
import { playerStore } from '../PlayerStore'
import { withPlayer } from '../testing/withPlayer'
import { handleChannelKeys } from './handleChannelKeys'

const player = withPlayer()
const { RCU_CHANNEL_UP_KEY: UP, RCU_CHANNEL_DOWN_KEY: DOWN, RCU_BACKSPACE_KEY: PREVIOUS } = rcuKeys

const loadChannels = async () => {
  const zapper = assertPresence(appStore.rootStore?.zapper)
  await zapper.init({ shouldLoadPrograms: false })
  await when(() => zapper.isReadyTvChannel)
  return zapper.tvChannels
}

it.each([
  { what: 'down wraps around', keys: [DOWN], endsAt: -1 },
  { what: 'up wraps around', keys: [DOWN, UP], endsAt: 0 },
  { what: 'keys count on while a channel loads', keys: [UP, UP, UP, DOWN], endsAt: 2 },
  { what: 'backspace returns to the channel that played', keys: [UP, UP, PREVIOUS], endsAt: 0 },
])('$what', async ({ keys, endsAt }) => {
  const channels = await loadChannels()
  playAsset(assertPresence(channels[0]))
  await player.startStream()

  for (const key of keys) {
    handleChannelKeys({ key })
    // As the player screen does.
    playAsset(assertPresence(playerStore.pendingAsset))
  }
  await player.startStream()
  expect(playerStore.currentLinearId).toBe(channels.at(endsAt)?.linearId)
  expect(player.getOpenStreams()).toHaveLength(1)
})

it.each([
  { key: UP, number: 32 },
  { key: DOWN, number: 30 },
])('goes on from a channel that has left the list to $number', async ({ key, number }) => {
  await loadChannels()
  playAsset(player.getChannel(31))
  await vi.waitUntil(() => picture.state.obstacle === 'refused')
  handleChannelKeys({ key })
  expect(playerStore.pendingAsset).toMatchObject({ channelNumber: number })
})

it('leaves backspace to a screen above the player on which the viewer types', async () => {
  player.openPlayerScreen()
  for (const channel of (await loadChannels()).slice(0, 2)) {
    playAsset(channel)
    await player.startStream()
  }
  navigationServices.navigate('SearchScreen')
  handleChannelKeys({ key: PREVIOUS })
  expect(navigationServices.getCurrentScreen()).toBe('SearchScreen')
  expect(player.getOpenStreams()).toHaveLength(1)
})
