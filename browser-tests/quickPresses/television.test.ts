import { afterAll, it } from 'vitest'
import { episode, film, programme, series } from '../../integration/testing/demoTitles'
import { openDetails } from '../details/openDetails'
import { startApplication, type Viewer } from '../harness'
import { assets, startWatching } from '../playerScreen/watching'
import { openSection } from '../profile/profile'
import { type Page, pressAllTwice } from './pressTwice'

const application = await startApplication()
afterAll(application.close)

type Title = Parameters<typeof openDetails>[1]
const details = (title: Title) => (viewer: Viewer) => openDetails(viewer, title)
const section = (name: string) => (viewer: Viewer) => openSection(viewer, name)

const openRentOptions = async (viewer: Viewer) => {
  await openDetails(viewer, film('The Glass Harbour'))
  await viewer.expectFocusOn('detailsScreen-rent')
  await viewer.press('ok')
}

const play = (id: number, type: 'live' | 'vod') => async (viewer: Viewer) => {
  await viewer.page.evaluate(
    async playout => {
      await lumo.appStore.playoutStoreV2.init(playout as Parameters<typeof lumo.appStore.playoutStoreV2.init>[0])
      lumo.navigateToPlayerScreen({ asset: lumo.appStore.playoutStoreV2.mosaicAsset })
    },
    { id, type },
  )
  await viewer.expectScreen('PlayerScreen')
  await viewer.page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)
  await viewer.press('down')
}

const PAGES: Page[] = [
  {
    name: 'home',
    open: async () => {},
    buttons: { maxiInfo: 'DetailsScreen', maxiPlay: 'PlayerScreen', topMenu: 'BaseScreen' },
  },
  {
    name: 'a film to rent',
    open: details(film('The Glass Harbour')),
    buttons: { 'detailsScreen-rent': 'DetailsScreen on detailsScreen-3.99€ for 48 hours' },
  },
  {
    name: 'its options',
    open: openRentOptions,
    buttons: {
      'detailsScreen-3.99€ for 48 hours': 'PurchasePinScreen on numeric_5',
      'detailsScreen-5.99€ for 7 days': 'PurchasePinScreen on numeric_5',
    },
  },
  {
    name: 'a half-watched film',
    open: details(film('The Floor Below')),
    buttons: { 'detailsScreen-resume': 'PlayerScreen', 'detailsScreen-from the beginning': 'PlayerScreen' },
  },
  {
    name: 'a series',
    open: details(series('Station Kepra')),
    buttons: { 'Season 2': 'DetailsScreen', 'detailsScreen-watch s1:e1': 'PlayerScreen' },
  },
  {
    name: 'an episode',
    open: details(episode('The Other Suitcase')),
    buttons: { 'detailsScreen-episodes': 'DetailsScreenOverlay' },
  },
  {
    name: 'a past programme',
    open: details(programme('past')),
    buttons: {
      'detailsScreen-watch': 'PlayerScreen',
      'detailsScreen-record': 'DetailsScreen on detailsScreen-delete recording',
    },
  },
  {
    name: 'a coming programme',
    open: details(programme('future')),
    buttons: { 'detailsScreen-record': 'DetailsScreen on detailsScreen-don’t record' },
  },
  {
    name: 'a coming episode',
    open: details(programme('future', { isEpisode: true })),
    buttons: { 'detailsScreen-record': 'DetailsScreen on detailsScreen-record episode' },
  },
  {
    name: 'a provider’s film',
    open: details(film('The Unfinished Atlas')),
    buttons: { 'detailsScreen-watch': 'ActivationModal' },
  },
  {
    name: 'the guide',
    open: viewer => viewer.navigate('EPGScreen'),
    buttons: { epgScreen: 'DetailsScreen' },
  },
  {
    name: 'the search',
    open: viewer => viewer.navigate('SearchScreen'),
    buttons: { 'searchKey-a': 'SearchScreen', grid: 'DetailsScreen' },
  },
  {
    name: 'the recordings',
    open: viewer => viewer.navigate('RecordingsScreen', { link: 'recordings_page' }),
    buttons: { grid: 'DetailsScreen' },
  },
  {
    name: 'the player',
    open: play(assets.channel.id, 'live'),
    buttons: {
      'player-information': 'DetailsScreenOverlay',
      'player-settings': 'PlayerSettings',
      'player-replay': 'PlayerScreen',
    },
  },
  {
    name: 'the profile',
    open: section('subscription'),
    buttons: {
      'Parental control': 'EnterPinPopup on numeric_5',
      Devices: 'ProfileScreen on deviceList',
      'Sign out': 'LogoutModal',
      'subscription-hbo': 'ProviderEntitlementsModal',
      'subscription-0': 'PurchaseScreen',
    },
  },
  { name: 'the devices', open: section('devices'), buttons: { deviceList: 'DeleteDeviceModalScreen' } },
  {
    name: 'the languages',
    open: section('language'),
    buttons: { 'language-audio': 'ProfileSelectLanguagePopup' },
  },
  {
    name: 'the question before the end',
    open: viewer => viewer.navigate('ExitPopup'),
    buttons: { Back: 'BaseScreen' },
  },
]

it.each(PAGES)('two quick presses do no more than one, on $name', async page => {
  const viewer = await startWatching(application, 'tv')
  await pressAllTwice(application, 'tv', viewer, page)
})
