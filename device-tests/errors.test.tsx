/*
 * Checks the ways out of three kinds of failure: a service that fails at the start, a view that
 * throws, and an error that nothing catches. The restart is a mock, so the tests count its calls
 * while the application runs on.
 */
import { expect, it, jest } from '@jest/globals'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { navigationServices } from '../src/navigation/navigationServices'
import { device, service } from './harness/device'
import { press, waitForFocus } from './harness/remote'
import { renderApplication, settle } from './harness/renderApplication'
import { androidModules } from './harness/standIns/androidModules'

/**
 * Waits for the focus instead of moving it, so on a television this also proves that the button
 * gets the focus by itself.
 */
const pressButton = async (testID: string) => {
  if (!device.isTV) return fireEvent.press(screen.getByTestId(testID))
  await waitForFocus(testID)
  await press('ok')
}

/**
 * The restart differs by platform, and both functions have to be mocks already. Clearing the calls
 * lets each test count from zero.
 */
const getRestart = () => {
  const restart = device.isAndroid ? androidModules.QelAndroidLibrary.hardAppRestart : require('expo').reloadAppAsync
  return jest.mocked(restart).mockClear()
}

// A gateway error counts as a missing connection, while a successful status with an empty body
// counts as a fault of the server.
it.each([
  { reply: 'a gateway error', fault: { status: 502 }, title: 'No Connection', button: 'offlineRetry' },
  { reply: 'nothing', fault: { status: 200, body: {} }, title: 'Server Error', button: 'errorButton-tryAgain' },
])('offers a restart when the service answers the start with $reply', async ({ fault, title, button }) => {
  const restart = getRestart()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // The fault has to be there before the application starts, and it goes once its title is on
  // screen.
  const removeFault = service.addFault(fault)
  await renderApplication({ screen: false })
  await screen.findByText(title)
  removeFault()

  // Back closes no error that blocks the application.
  if (device.isTV && title === 'Server Error') await press('back')
  await pressButton(button)
  await waitFor(() => expect(restart).toHaveBeenCalledTimes(1))
})

it('starts again when a view has thrown, and the whole program after the next', async () => {
  const restart = getRestart()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  await renderApplication({ account: 'alex' })
  const crash = async () => {
    // A dialog can't render without its parameters.
    await act(() => navigationServices.navigate('DialogPopup', undefined as never))
    await screen.findByTestId('errorBoundary')
  }
  const startAgain = () => (device.isTV ? press('ok') : fireEvent.press(screen.getByTestId('restartButton')))
  await crash()
  // Each round presses again, so a press that comes before the button can take it doesn't fail the
  // test.
  await waitFor(async () => {
    await startAgain()
    expect(screen.queryByTestId('errorBoundary')).toBeNull()
  })
  await waitFor(() => expect(navigationServices.getCurrentScreen()).toBe('BaseScreen'))
  // The first crash is mended within the running program; only the second one below may call the
  // restart.
  expect(restart).not.toHaveBeenCalled()

  await crash()
  await waitFor(async () => {
    await startAgain()
    expect(restart).toHaveBeenCalledTimes(1)
  })
})

it('offers a restart after an error that nothing has caught', async () => {
  const restart = getRestart()
  await renderApplication({ account: 'alex' })
  // The second argument says whether the error is fatal. Only a fatal one may bring up the error
  // screen.
  ErrorUtils.getGlobalHandler()(new Error('no harm done'), false)
  // Gives an error screen the time to appear; without it the check for its absence would prove
  // little.
  await settle()
  expect(screen.queryByTestId('errorButton-tryAgain')).toBeNull()

  ErrorUtils.getGlobalHandler()(new Error('no channel'), true)
  await screen.findByTestId('errorButton-tryAgain')
  await pressButton('errorButton-tryAgain')
  await waitFor(() => expect(restart).toHaveBeenCalledTimes(1))
})
