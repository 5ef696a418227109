import { afterAll, beforeEach, describe, expect, it } from 'vitest'
import { AccessSubType, type EnterPinPopupParams } from '../../src/parental/pinConstants'
import { type Device, startApplication, type Viewer, waitFor } from '../harness'

declare global {
  /** What the popup's opener has heard. */
  var pinAnswers: string[]
}

const application = await startApplication()
afterAll(application.close)
beforeEach(() => application.service.reset())

const ACCESS: EnterPinPopupParams = { type: 'access', subType: AccessSubType.Parental, parentalRating: 16 }

/** Starts on a screen that plays no video. */
const open = async (device: Device) => {
  const viewer = await application.open(device, { account: 'alex' })
  await viewer.navigate('DevtoolsScreen')
  await viewer.page.evaluate(() => {
    globalThis.pinAnswers = []
  })
  return viewer
}

const openPopup = async (viewer: Viewer, params = ACCESS) => {
  await viewer.page.evaluate(() => {
    const onBack = () => {
      pinAnswers.push('back')
      lumo.navigationServices.goBack()
    }
    lumo.callbackManager.subscribe([
      { id: 'confirmPinPopup', cb: () => pinAnswers.push('confirm') },
      { id: 'goBackPinPopup', cb: onBack },
    ])
  })
  await viewer.navigate('EnterPinPopup', params)
}

const expectAnswers = async (viewer: Viewer, ...answers: string[]) => {
  await waitFor(async () => expect(await viewer.page.evaluate(() => pinAnswers)).toEqual(answers))
  await viewer.expectScreen('DevtoolsScreen')
  await waitFor(async () => expect(await viewer.page.evaluate(() => lumo.store.session.pinCheckInProgress)).toBe(false))
  expect(await viewer.page.evaluate(() => lumo.callbackManager.listeners.size)).toBe(0)
}

const expectDots = (viewer: Viewer, count: number) =>
  waitFor(async () => expect(await viewer.page.getByTestId('pinDot').count()).toBe(count))

const expectFieldFocused = (viewer: Viewer) => viewer.expectFocusOn('pinField')

describe('the PIN popup', () => {
  it('takes the keypad and the digit keys on a television, and locks after three wrong PINs', async () => {
    const viewer = await open('tv')
    await openPopup(viewer)
    await viewer.expectFocusOn('numeric_5')
    await viewer.page.getByText('16+').waitFor()
    await viewer.press('ok', 'down', 'down', '7')
    await viewer.expectFocusOn('numeric_delete')
    await expectDots(viewer, 2)
    await viewer.press('ok', 'Backspace')
    await expectDots(viewer, 0)
    await viewer.press('up', 'up', 'up', 'up', 'left', 'left', 'ok', 'right', 'ok', 'right', 'ok', '4')
    await expectAnswers(viewer, 'confirm')

    await openPopup(viewer)
    await viewer.expectFocusOn('numeric_5')
    for (let attempt = 0; attempt < 2; attempt++) {
      await viewer.press(...'0000')
      await viewer.page.getByText('That’s not the right PIN.').waitFor()
    }
    await viewer.press(...'0000')
    await viewer.expectFocusOn('Back')
    await viewer.press(...'1234', 'back')
    await expectAnswers(viewer, 'confirm', 'back')

    await viewer.page.reload()
    await viewer.expectScreen('BaseScreen')
    await viewer.navigate('DevtoolsScreen')
    await openPopup(viewer)
    await viewer.page.getByText('Wait 2 minutes').waitFor()
    await viewer.expectFocusOn('Back')
    await viewer.page.evaluate(() => lumo.store.session.resetStore())
    await viewer.expectFocusOn('numeric_5')
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it('answers its opener on a phone, and ignores an answer that comes after it was closed', async () => {
    const viewer = await open('phone')
    const { page } = viewer
    await openPopup(viewer)
    await expectFieldFocused(viewer)
    await page.keyboard.type('0000')
    await page.getByText('That PIN doesn’t match.').waitFor()
    await expectDots(viewer, 0)
    await page.getByTestId('pinField').tap()
    await page.keyboard.type('1234')
    await expectAnswers(viewer, 'confirm')

    await openPopup(viewer)
    await expectFieldFocused(viewer)
    await page.keyboard.type('0000')
    await page.getByText('That PIN doesn’t match.').waitFor()
    const isClosed = page.waitForFunction(() => pinAnswers.includes('back'))
    await page.route('**/pin/action/validate*', route => isClosed.then(() => route.continue()))
    await page.keyboard.type('1234')
    // At once: the application gives a held call up after ten seconds.
    await page.getByTestId('closePinPopup').tap({ force: true })
    await page.waitForFunction(() => lumo.store.session.wrongPinAttempts === 0)
    await expectAnswers(viewer, 'confirm', 'back')

    await openPopup(viewer)
    await expectFieldFocused(viewer)
    await page.evaluate(() => history.back())
    await expectAnswers(viewer, 'confirm', 'back', 'back')
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it.each(['tv', 'phone'] as const)('changes the PIN in two steps on a %s', async device => {
    const viewer = await open(device)
    await viewer.page.evaluate(() => {
      const { callbackManager, navigationServices } = lumo
      const onDone = () => {
        pinAnswers.push('changed')
        if (navigationServices.getCurrentScreen() === 'EnterPinPopup') navigationServices.goBack()
      }
      const askAgain = (newPin: number[]) => {
        const isOpen = navigationServices.getCurrentScreen() === 'EnterPinPopup'
        navigationServices[isOpen ? 'replace' : 'navigate']('EnterPinPopup', { type: 'confirmParental', newPin })
        callbackManager.subscribe([{ id: 'confirmPinPopup', cb: onDone }])
      }
      callbackManager.subscribe([{ id: 'confirmPinPopup', cb: askAgain }])
    })
    await viewer.navigate('EnterPinPopup', { type: 'newParental' })
    const type = async (digits: string) => {
      await viewer.expectFocusOn(device === 'tv' ? 'numeric_5' : 'pinField')
      await viewer.press(...digits)
    }
    await type('2580')
    await viewer.page.getByText('And the same digits again.').waitFor()
    await viewer.page.getByText('Choose four digits').waitFor({ state: 'detached' })
    await type('2581')
    await viewer.page.getByText('That PIN doesn’t match.').waitFor()
    await type('2580')
    await expectAnswers(viewer, 'changed')

    await openPopup(viewer)
    await type('2580')
    await expectAnswers(viewer, 'changed', 'confirm')
    await viewer.close()
  })
})
