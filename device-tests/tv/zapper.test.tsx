import { expect, it } from '@jest/globals'
import { screen, waitFor } from '@testing-library/react-native'
import { rcuKeys } from '../../src/focus/keys/rcuKeys'
import { isAndroidTV } from '../../src/platform/device'
import { press, waitForFocus } from '../harness/remote'
import { getApplication, renderApplication, waitForScreen } from '../harness/renderApplication'
import { CHANNEL, getVideoView, startVideo } from '../harness/videoView'

const expectChannel = (channelNumber: number) =>
  waitFor(() => expect(getApplication().store.player.metas.channelNumber).toBe(channelNumber))

const findChannel = (channelNumber: number) =>
  getApplication().appStore.rootStore?.zapper?.findChannelByChannelNumber(channelNumber)

it('changes the channel with the zapper and, on Android, with the digits and a mosaic', async () => {
  await renderApplication({ account: 'alex' })
  await waitFor(getVideoView)
  await startVideo(CHANNEL)
  await waitForFocus('maxiPlay')
  await press('ok')
  await waitForScreen('PlayerScreen')
  await waitForFocus('player-play')

  await press('up')
  await waitForFocus('zapper')
  await press('down')
  expect(screen.getByTestId('zapperChannel')).toHaveTextContent('02')
  await screen.findByTestId('zapper-next')
  await press('ok')
  await expectChannel(2)
  expect(screen.queryByTestId('zapper')).toBeNull()
  if (!isAndroidTV) return

  await press(rcuKeys.RCU_0_KEY, rcuKeys.RCU_0_KEY, rcuKeys.RCU_1_KEY)
  await waitForScreen('PlayerScreen')
  await expectChannel(1)

  // Digits that follow at once belong to the entry before.
  await press(rcuKeys.RCU_3_KEY)
  await waitForScreen('PlayerScreen')
  await new Promise(resolve => setTimeout(resolve, 2000))
  await press(rcuKeys.RCU_0_KEY, rcuKeys.RCU_3_KEY, rcuKeys.RCU_2_KEY)
  await waitForScreen('MosaicScreen')
  await waitFor(() => expect(getVideoView().props.src.uri).toContain(`/live/${findChannel(32)?.id}/`))
  await startVideo(CHANNEL)
  await waitForFocus('mosaicTile-0')
  await press('down')
  await waitForFocus('mosaicTile-2')
  await press('ok')
  await waitForScreen('PlayerScreen')
  await waitFor(() => expect(getApplication().store.player.asset?.data.title).toContain('Benches'))
})
