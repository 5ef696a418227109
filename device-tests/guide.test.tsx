/*
 * Opens a programme from the guide, and checks which changes of the application's state move the
 * guide's time. The second test drives the state store directly, so it needs no real change to the
 * background.
 */
import { expect, it } from '@jest/globals'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { appStateStore } from '../src/stores/appStateStore'
import { device } from './harness/device'
import { press } from './harness/remote'
import { getApplication, navigate, renderApplication, waitForScreen } from './harness/renderApplication'

it('shows the guide and opens a programme', async () => {
  await renderApplication({ account: 'alex' })
  await navigate('EPGScreen')
  const [cell] = await screen.findAllByTestId('epgProgram')
  // Cells may appear while others are still placeholders, so the remote control waits until none
  // is left.
  await waitFor(() => expect(screen.queryAllByTestId('epgProgramPlaceholder').length).toBe(0))

  if (device.isTV) {
    // Down leads from the first channel to the second, index 1.
    await press('down')
    expect(getApplication().store.epg.currentChannelIndex).toBe(1)
    await press('ok')
  } else if (cell) fireEvent.press(cell)
  await waitForScreen('DetailsScreen')
})

it("stays at its time after a look at an iPhone's control centre, and is back at now after a while away", async () => {
  await renderApplication({ account: 'alex' })
  await navigate('EPGScreen')
  await screen.findAllByTestId('epgProgram')
  const { epg } = getApplication().store
  const now = epg.selectedTimeInMinutes
  // Five hours ahead: 940 minutes become 1240.
  const evening = now + 300
  act(() => epg.setSelectedTimeInMinutes(evening))
  for (const state of ['inactive', 'active'] as const) act(() => appStateStore.setAppState(state))
  expect(epg.selectedTimeInMinutes).toBe(evening)
  for (const state of ['background', 'active'] as const) act(() => appStateStore.setAppState(state))
  // Not compared with `now`, because the clock may have moved on by then.
  expect(epg.selectedTimeInMinutes).toBeLessThan(evening)
})
