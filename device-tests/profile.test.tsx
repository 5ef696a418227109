import { expect, it } from '@jest/globals'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { assertPresence } from '../integration'
import { device } from './harness/device'
import { moveFocusTo, press, waitForFocus } from './harness/remote'
import { getApplication, navigate, renderApplication, waitForScreen } from './harness/renderApplication'

const tap = async (text: string) => fireEvent.press(assertPresence((await screen.findAllByText(text)).at(-1)))
const tapFirst = async (testID: string) => fireEvent.press(assertPresence((await screen.findAllByTestId(testID))[0]))

const expectCount = (testID: string, count: number) =>
  waitFor(() => expect(screen.queryAllByTestId(testID)).toHaveLength(count))

const expectAudioLanguage = (code: string) =>
  waitFor(() => expect(getApplication().appStore.localizationStore.audioLanguage).toBe(code))

const openSection = async (title: string, firstFocus: string) => {
  await moveFocusTo(title)
  await press('ok')
  await waitForFocus(firstFocus)
}

const walkByRemote = async () => {
  await navigate('ProfileScreen')
  await waitForFocus('plan-0')
  await press('back')
  await waitForFocus('Your plan')

  await openSection('Favourite channels', 'favoritesGrid')
  await press('down', 'ok')
  await expectCount('favoriteChannel', 5)
  await press('left')
  await waitForFocus('Favourite channels')

  await openSection('Devices', 'deviceList')
  await press('down', 'ok')
  await waitForFocus('Back')
  await press('right', 'ok')
  await waitForFocus('deviceList')
  await expectCount('deviceRow', 2)

  await openSection('Languages', 'language-audio')
  await press('ok')
  await waitForFocus('English')
  await press('down', 'ok')
  await waitForFocus('language-audio')
  await expectAudioLanguage('de')
  await press('left')
  await waitForFocus('Languages')
  await press('back')
  await waitForFocus('topMenu')
  await press('down')
  await waitForFocus('Languages')

  await openSection('Sign out', 'Stay')
  await press('right', 'ok')
}

const walkByTouch = async () => {
  const goBack = async () => {
    const left = getApplication().navigationServices.getCurrentScreen()
    // Taps that follow each other as quickly as a test's count as a double tap.
    await waitFor(() => {
      if (getApplication().navigationServices.getCurrentScreen() === left)
        fireEvent.press(assertPresence(screen.getAllByTestId('headerBack').at(-1)))
      expect(getApplication().navigationServices.getCurrentScreen()).not.toBe(left)
    })
    await waitForScreen('ProfileScreen')
  }
  await tapFirst('headerProfile')
  await tap('Favourite channels')
  await tapFirst('channel')
  await expectCount('favoriteChannel', 5)
  await goBack()

  await tap('Devices')
  fireEvent.press(await screen.findByText('iPad'))
  await tapFirst('confirmButton')
  await waitForScreen('DevicesManagement')
  await expectCount('deviceRow', 3)
  await goBack()

  await tap('Languages')
  fireEvent.press(assertPresence((await screen.findAllByText('Change'))[0]))
  await tap('Deutsch')
  await expectAudioLanguage('de')
  await waitForScreen('ProfileSelectLanguageMobile')
  await goBack()

  await tap('Sign out')
  await waitForScreen('DialogPopup')
  await tap('Sign out')
}

it('stars a channel, removes a device, changes the sound language and signs out', async () => {
  await renderApplication({ account: 'alex' })
  await (device.isTV ? walkByRemote() : walkByTouch())
  await waitForScreen('AuthenticateScreen')
  expect(getApplication().appStore.loginStore.isAnonymous).toBe(true)
})
