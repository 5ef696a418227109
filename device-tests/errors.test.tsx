import { expect, it, jest } from '@jest/globals'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { device, service } from './harness/device'
import { press, waitForFocus } from './harness/remote'
import { renderApplication } from './harness/renderApplication'
import { androidModules } from './harness/standIns/androidModules'

const pressButton = async (testID: string) => {
  if (!device.isTV) return fireEvent.press(screen.getByTestId(testID))
  await waitForFocus(testID)
  await press('ok')
}

it.each([
  { reply: 'a gateway error', fault: { status: 502 }, title: 'No Connection', button: 'offlineRetry' },
  { reply: 'nothing', fault: { status: 200, body: {} }, title: 'Server Error', button: 'errorButton-tryAgain' },
])('offers a restart when the service answers the start with $reply', async ({ fault, title, button }) => {
  const restart = jest.mocked(
    device.isAndroid ? androidModules.QelAndroidLibrary.hardAppRestart : require('expo').reloadAppAsync,
  )
  restart.mockClear()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const removeFault = service.addFault(fault)
  await renderApplication({ screen: false })
  await screen.findByText(title)
  removeFault()

  await pressButton(button)
  await waitFor(() => expect(restart).toHaveBeenCalledTimes(1))
})
