import { appStore, assertPresence, HeroRailStoreV2 } from '@integration'
import { runInAction, when } from 'mobx'
import { beforeEach, expect, it, vi } from 'vitest'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { type ScreenName, Screens } from '@/navigation/Screens'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { getPageStores } from '@/pages/getPageStores'
import { playLive } from '@/player/control/play'
import { playTutorial } from '@/player/control/playEntries'
import { playerStore } from '@/player/PlayerStore'
import { withPlayer } from '@/player/testing/withPlayer'
import { unmountPlayerScreen } from '@/screens/player/hooks/playerScreenMounting'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import {
  handleChannelKey,
  handleEpgKey,
  handleMenuKey,
  handlePremiumKey,
  handleSearchKey,
  handleTvKey,
} from './globalKeyHandlers'

const player = withPlayer()
const KEYS = {
  tv: handleTvKey,
  channel: handleChannelKey,
  guide: handleEpgKey,
  search: handleSearchKey,
  menu: handleMenuKey,
  premium: handlePremiumKey,
}
const ROUTES = Object.values(Screens).filter(name => !name.endsWith('Stack'))

const getZapper = () => assertPresence(appStore.rootStore?.zapper)
const setState = (appStoreState: AppStoreState) => runInAction(() => Object.assign(runState, { appStoreState }))

const openScreens = (...screens: ScreenName[]) => {
  navigationServices.setNavigator(createTestNavigator(ROUTES))
  for (const screen of screens) navigationServices.push(screen)
}

/** The keys that lead away from the last of these screens. */
const findActingKeys = (screens: ScreenName[]) =>
  Object.entries(KEYS).flatMap(([key, handle]) => {
    openScreens(...screens)
    const before = navigationServices.getCurrentRoute()
    handle()
    return navigationServices.getCurrentRoute() === before ? [] : [key]
  })

beforeEach(async () => {
  setState(AppStoreState.LOADED)
  openScreens('BaseScreen')
  await getZapper().init()
  await when(() => getZapper().isReadyTvChannel)
})

it.each<{ screens: ScreenName[]; keys: string }>([
  { screens: ['DetailsScreen'], keys: 'tv channel guide search menu premium' },
  { screens: ['EPGScreen'], keys: 'tv search menu premium' },
  { screens: ['PlayerScreen'], keys: 'guide menu premium' },
  { screens: ['PlayerScreen', 'EnterPinPopup'], keys: 'guide search menu premium' },
  { screens: ['DetailsScreen', 'EnterPinPopup'], keys: 'tv channel guide search menu premium' },
  { screens: ['DevicesLimitReachedScreen'], keys: '' },
])('acts on $screens with "$keys"', ({ screens, keys }) => {
  expect(findActingKeys(screens).join(' ')).toBe(keys)
})

it.each(['guide', 'menu', 'premium'] as const)('leaves no player open under the page of the %s key', key => {
  openScreens('PlayerScreen', 'PlayerSettings')
  KEYS[key]()
  expect(navigationServices.isInHistory('PlayerScreen')).toBe(false)
})

it.each(['tv', 'channel', 'search', 'premium'] as const)(
  'leaves no PIN popup waiting under the page of the %s key',
  key => {
    openScreens('DetailsScreen', 'EnterPinPopup')
    KEYS[key]()
    expect(navigationServices.isInHistory('EnterPinPopup')).toBe(false)
  },
)

it('does nothing during the start', () => {
  setState(AppStoreState.INITIALIZING)
  expect(findActingKeys(['OfflineScreen'])).toEqual([])
})

it('opens the player on the first channel, also from the tutorial, or on the one that plays', async () => {
  handleChannelKey()
  expect(playerStore.pendingAsset).toBe(getZapper().tvChannels[0])

  openScreens('TutorialScreen')
  playTutorial()
  await player.startStream()
  for (const handle of [handleChannelKey, handleTvKey]) {
    playerStore.pendingAsset = undefined
    openScreens('TutorialScreen')
    handle()
    expect(playerStore.pendingAsset).toBe(getZapper().tvChannels[0])
  }

  openScreens('BaseScreen')
  const channel = player.getChannel(3)
  playLive({ id: channel.id })
  await player.startStream()
  handleTvKey()
  expect(playerStore.pendingAsset?.id).toBe(channel.id)
  expect(navigationServices.getCurrentRoute()).toMatchObject({
    name: 'PlayerScreen',
    params: { startPosition: undefined },
  })
})

it.each([
  { moment: 'had opened', hasPicture: true },
  { moment: 'was just opening', hasPicture: false },
])('knows in the guide which channel a PIN $moment, but asks for it again', async ({ hasPicture }) => {
  await player.setAgeLimit(7)
  // It then begins with the channel watched last.
  const [rail] = getPageStores()?.get(runState.homePageLink)?.store.internalWidgets ?? []
  if (rail instanceof HeroRailStoreV2) await rail.init()
  player.openPlayerScreen()
  const channel = player.getChannel(105)
  playLive({ id: channel.id })
  await player.enterPin()
  if (hasPicture) await player.startStream()
  handleEpgKey()
  unmountPlayerScreen()
  expect(player.getOpenStreams()).toEqual([])

  handleTvKey()
  expect(playerStore.pendingAsset?.id).toBe(channel.id)
  playLive({ id: channel.id })
  await player.waitForPinPopup()
  expect(player.getOpenStreams()).toEqual([])
})

it('counts no channel as watched whose PIN nobody has entered before the guide opened', async () => {
  await player.setAgeLimit(7)
  player.openPlayerScreen()
  playLive({ id: player.getChannel(1).id })
  await player.startStream()
  playLive({ id: player.getChannel(105).id })
  await player.waitForPinPopup()
  // It then begins with the channel asked for last.
  const [rail] = getPageStores()?.get(runState.homePageLink)?.store.internalWidgets ?? []
  if (rail instanceof HeroRailStoreV2) await rail.init()
  handleEpgKey()
  unmountPlayerScreen()
  playLive({ id: player.getChannel(2).id })
  expect(playerStore.prevChannel).toBe(player.getChannel(1).id)
})

it('asks for the PIN before it opens a protected guide', async () => {
  const { guidePage } = assertPresence(appStore.rootStore)
  Object.defineProperty(guidePage, 'parentalPinProtected', { value: true })
  handleEpgKey()
  await player.enterPin()
  expect(navigationServices.getCurrentScreen()).toBe('EPGScreen')
})

it('says so when the operator has no guide, and stays where the viewer is', () => {
  vi.spyOn(assertPresence(appStore.rootStore), 'guidePage', 'get').mockReturnValueOnce(undefined)
  handleEpgKey()
  expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
  expect(errorStore.errors.map(({ type }) => type)).toEqual(['PageNotFoundError'])
})
