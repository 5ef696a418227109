import { afterAll, expect, it, onTestFinished } from 'vitest'
import { findText, tapId, tapText } from '../elements'
import { startApplication, type Viewer, waitFor } from '../harness'
import { setVisibility } from '../home/home'
import { assets } from '../playerScreen/watching'
import { expectCount, expectVideoHeight, openProfile, readAgeLevel } from './profile'

const application = await startApplication()
afterAll(application.close)
const { service } = application

const enterPin = ({ page }: Viewer, pin: string) => page.getByTestId('pinField').fill(pin)

it('changes the age limit and a PIN, stars a channel and signs out', async () => {
  const phone = await openProfile(application, 'phone')
  await tapText(phone, 'Parental control')
  await enterPin(phone, '1234')
  await tapId(phone, 'age-7')
  await waitFor(async () => expect(await readAgeLevel(phone)).toBe(7))

  await tapText(phone, 'Change the purchase PIN')
  await enterPin(phone, '1357')
  await findText(phone, 'And the same digits again.')
  service.addFault({ action: 'pin/update', code: '1', times: 1 })
  await enterPin(phone, '1357')
  await waitFor(async () => expect(await phone.page.getByTestId('pinField').inputValue()).toBe(''))
  await enterPin(phone, '1357')
  await findText(phone, 'Your new purchase PIN is set.')
  await tapText(phone, 'Done')
  await phone.expectScreen('ProfileScreen')

  await tapText(phone, 'Favourite channels')
  await expectCount(phone, 'favoriteChannel', 4)
  service.addFault({ action: 'favorite/add', code: '1', times: 1 })
  await Promise.all([phone.page.waitForResponse(/favorite.*add/i), phone.page.getByTestId('channel').first().tap()])
  await findText(phone, 'That didn’t work. Please try again.')
  await expectCount(phone, 'favoriteChannel', 4)
  await phone.page.getByTestId('channel').first().tap()
  await expectCount(phone, 'favoriteChannel', 5)
  await tapId(phone, 'headerBack')

  await tapText(phone, 'Sign out')
  await phone.expectScreen('DialogPopup')
  await tapText(phone, 'Sign out')
  await phone.expectScreen('AuthenticateScreen')
})

it('closes the parental settings in standby, and below another screen', async () => {
  const phone = await openProfile(application, 'phone')
  await tapText(phone, 'Parental control')
  await enterPin(phone, '1234')
  await phone.expectScreen('ParentalControl')
  await phone.navigate('PlayerScreen')
  await phone.page.evaluate(() => lumo.navigationServices.goBack())
  await phone.expectScreen('ProfileScreen')

  await tapText(phone, 'Parental control')
  await enterPin(phone, '1234')
  await phone.expectScreen('ParentalControl')
  await setVisibility(phone, 'hidden')
  await setVisibility(phone, 'visible')
  await phone.expectScreen('ProfileScreen')
})

it('caps the picture with data saving', async () => {
  const phone = await openProfile(application, 'phone')
  await tapId(phone, 'dataSaving')
  await phone.page.waitForFunction(() => lumo.appStore.userStore.dataSavingMode)
  await tapId(phone, 'deviceInfo')
  await phone.expectScreen('BaseScreen')

  await phone.play(assets.film.id, 'vod')
  await phone.expectPlaying('VOD')
  await expectVideoHeight(phone, 360)
})

it('changes languages on a tablet, and signs out when its own device is removed', async () => {
  const tablet = await openProfile(application, 'tablet')
  await tapText(tablet, 'Languages')
  await tablet.page.getByText('Change', { exact: true }).first().tap()
  await tapText(tablet, 'Deutsch')
  await tablet.expectScreen('ProfileSelectLanguageMobile')
  await findText(tablet, 'Deutsch')

  await tapText(tablet, 'Change')
  await tablet.expectScreen('ProfileSelectLanguagePopupMobile')
  await tapText(tablet, 'Deutsch')
  await Promise.all([tablet.page.waitForEvent('load'), tapText(tablet, 'Restart')])
  await tablet.expectScreen('BaseScreen')

  await tapId(tablet, 'headerProfile')
  await tapText(tablet, 'Geräte')
  await tapText(tablet, 'Android-Tablet')
  await tapId(tablet, 'confirmButton')
  await tablet.expectScreen('AuthenticateScreen')
})

it('scrolls a popup that is higher than the screen, as large text makes it', async () => {
  const phone = await openProfile(application, 'phone')
  await tapText(phone, 'Devices')
  await phone.page.setViewportSize({ width: 390, height: 240 })
  await phone.page.getByTestId('deviceRow').last().tap()
  const remove = phone.page.getByTestId('confirmButton')
  await remove.waitFor()
  await phone.page.mouse.move(195, 150)
  await waitFor(async () => {
    await phone.page.mouse.wheel(0, 300)
    expect((await remove.boundingBox())?.y).toBeLessThan(200)
  })
})

it('lets the viewer out where a full household may remove no device', async () => {
  service.reset()
  const phone = await application.open('phone', { account: 'full-locked', screen: 'DevicesLimitReachedScreen' })
  onTestFinished(phone.close)
  await phone.screenshot('device-limit-phone')
  await tapId(phone, 'limitSignOut')
  await phone.expectScreen('AuthenticateScreen')
})

it('lets a full household in, and opens a page and a footer link from More', async () => {
  service.reset()
  const phone = await application.open('phone', { account: 'full', screen: 'DevicesLimitReachedScreen' })
  onTestFinished(phone.close)
  await findText(phone, '3 devices,')
  await tapId(phone, 'deviceRow')
  await tapId(phone, 'confirmButton')
  await phone.expectScreen('BaseScreen')

  await tapText(phone, 'More')
  await Promise.all([phone.page.context().waitForEvent('page'), tapText(phone, 'Help')])
  await phone.page.bringToFront()
  await tapText(phone, 'Kids')
  await phone.expectScreen('BaseScreen')
  expect(await phone.page.evaluate(() => lumo.store.currentPageLink === lumo.store.homePageLink)).toBe(false)
})
