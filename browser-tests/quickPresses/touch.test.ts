import { afterAll, expect, it } from 'vitest'
import { film, programme, series } from '../../integration/testing/demoTitles'
import { openDetails, openRecording } from '../details/openDetails'
import { startApplication, type Viewer } from '../harness'
import { type Page, pressAllTwice } from './pressTwice'

const application = await startApplication()
afterAll(application.close)
const viewer = await application.open('phone', { account: 'alex' })

type Title = Parameters<typeof openDetails>[1]
const details = (title: Title) => (viewer: Viewer) => openDetails(viewer, title)

const PAGES: Page[] = [
  {
    name: 'home',
    open: async () => {},
    buttons: {
      card: 'DetailsScreen',
      railShowMore: 'GridScreen',
      headerProfile: 'ProfileScreen',
      maxiPlay: 'PlayerScreen',
      BottomMenu_Guide: 'EPGScreen',
      BottomMenu_More: 'MoreScreen',
    },
  },
  {
    name: 'a film to rent',
    open: details(film('The Glass Harbour')),
    buttons: { 'detailsScreen-rent': 'MultipleRentOptionsModal', headerBack: 'BaseScreen' },
  },
  {
    name: 'its options',
    open: async viewer => {
      await openDetails(viewer, film('The Glass Harbour'))
      await viewer.page.getByTestId('detailsScreen-rent').tap()
    },
    buttons: { '3.99€ for 48 hours': 'PurchasePinScreen', closeButton: 'DetailsScreen' },
  },
  {
    name: 'a series',
    open: details(series('Station Kepra')),
    buttons: { 'detailsScreen-watch s1:e1': 'PlayerScreen' },
  },
  {
    name: 'the player above the details',
    open: async viewer => {
      await openDetails(viewer, film('Harbour Lights'))
      await viewer.page.getByTestId(/^detailsScreen-(watch|resume)/).tap()
      await viewer.expectScreen('PlayerScreen')
      await viewer.page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)
    },
    buttons: { 'player-back': 'DetailsScreen' },
  },
  {
    name: 'a past programme',
    open: details(programme('past')),
    buttons: { 'detailsScreen-watch': 'PlayerScreen', 'detailsScreen-record': 'DetailsScreen' },
  },
  {
    name: 'a coming programme',
    open: details(programme('future')),
    buttons: { 'detailsScreen-record': 'DetailsScreen' },
  },
  { name: 'the guide', open: viewer => viewer.navigate('EPGScreen'), buttons: { epgProgram: 'DetailsScreen' } },
  { name: 'the search', open: viewer => viewer.navigate('SearchScreen'), buttons: { card: 'DetailsScreen' } },
  {
    name: 'the recordings',
    open: viewer => viewer.navigate('RecordingsScreen', { link: 'recordings_page' }),
    buttons: { card: 'DetailsScreen' },
  },
  {
    // "From the beginning" lies below "Keep it".
    name: 'the question about a half-watched recording',
    open: async viewer => {
      await openRecording(viewer, 'isSingleRecord', 'Paper Crowns')
      await viewer.page.getByTestId('detailsScreen-delete recording').tap()
    },
    buttons: { closeButton: 'DetailsScreen', declineQuestion: 'DetailsScreen' },
  },
  {
    name: 'the profile',
    open: viewer => viewer.page.getByTestId('headerProfile').tap(),
    buttons: {
      'Parental control': 'EnterPinPopup',
      'Favourite channels': 'FavoritesScreenMobile',
      Devices: 'DevicesManagement',
      'Sign out': 'DialogPopup',
    },
  },
]

it.each(PAGES)('two quick taps do no more than one, on $name', page =>
  pressAllTwice(application, 'phone', viewer, page),
)

it('a popup that closes keeps the finger from the page below also on a turned tablet, whose page is smaller than the window', async () => {
  const { page, ...tablet } = await application.open('tablet', {
    account: 'alex',
    viewport: { width: 1180, height: 720 },
  })
  await page.setViewportSize({ width: 820, height: 1080 })
  await openDetails({ page, ...tablet }, film('The Glass Harbour'))
  await page.getByTestId('detailsScreen-rent').tap()
  const button = page.getByTestId('closeButton')
  await button.waitFor()
  await page.getByTestId('touchShield').waitFor({ state: 'detached' })
  const isKept = button.evaluate(element => {
    const { left, top, width, height } = element.getBoundingClientRect()
    return new Promise<boolean>(resolve => {
      new MutationObserver((_, observer) => {
        const shield = document.querySelector('[data-testid="touchShield"]')
        if (!shield) return
        observer.disconnect()
        resolve(document.elementFromPoint(left + width / 2, top + height / 2) === shield)
      }).observe(document.body, { subtree: true, childList: true })
    })
  })
  await button.tap()
  expect(await isKept).toBe(true)
  await tablet.close()
})
