import { expect, it } from '@jest/globals'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { device } from './harness/device'
import { press } from './harness/remote'
import { getApplication, navigate, renderApplication, waitForScreen } from './harness/renderApplication'

it('shows the guide and opens a programme', async () => {
  await renderApplication({ account: 'alex' })
  await navigate('EPGScreen')
  const [cell] = await screen.findAllByTestId('epgProgram')
  await waitFor(() => expect(screen.queryAllByTestId('epgProgramPlaceholder').length).toBe(0))

  if (device.isTV) {
    await press('down')
    expect(getApplication().store.epg.currentChannelIndex).toBe(1)
    await press('ok')
  } else if (cell) fireEvent.press(cell)
  await waitForScreen('DetailsScreen')
})
