import { expect, it } from '@jest/globals'
import { act, screen, waitFor } from '@testing-library/react-native'
import { isTV, isTVOS } from '../src/platform/device'
import { PanArea } from '../src/platform/gestures/PanArea'
import { ScrubberTVOS } from '../src/widgets/SeekBar/tv/ScrubberTVOS'
import { playFilm } from './harness/playFilm'
import { press, readFocus, waitForFocus } from './harness/remote'
import { getApplication, recreateActivity, renderApplication, waitForScreen } from './harness/renderApplication'
import { videoModules } from './harness/standIns/video'
import { getVideoView, sendProgress, sendVideoEvent } from './harness/videoView'

const showControlsTV = async () => {
  if (readFocus() !== 'player-play') await press('ok')
  await waitForFocus('player-play')
}

/** Each returns the position that it has asked for, in seconds. */
const seekByKeys = async () => {
  await showControlsTV()
  await press('right', 'right', 'ok')
  return 660
}

const seekBySwipe = async () => {
  await showControlsTV()
  await press('right')
  await waitForFocus('player-seekBar')
  const { onMove, onEnd } = screen.UNSAFE_getByType(ScrubberTVOS).findByType(PanArea).props
  act(() => onMove({ translationX: -400 }))
  expect(screen.queryByTestId('seekTarget')).toBeNull()
  act(() => onEnd({ translationX: 10_000 }))
  expect(screen.getByTestId('seekTarget')).toHaveTextContent('01:00:00')
  act(() => onEnd({ translationX: -10_000 }))
  await press('ok')
  return 0
}

const seekByTouch = async () => {
  const touch = { nativeEvent: { pageX: 0, locationX: 0 } }
  const { onResponderGrant, onResponderRelease } = screen.getByTestId('scrubber').props
  act(() => onResponderGrant(touch))
  act(() => onResponderRelease(touch))
  return 0
}

it('plays a film, seeks in it and plays on', async () => {
  await renderApplication({ account: 'alex' })
  await playFilm()
  const seconds = await (isTVOS ? seekBySwipe : isTV ? seekByKeys : seekByTouch)()
  await waitFor(() => expect(videoModules.VideoManager.seekCmd.mock.lastCall?.[1]).toBe(seconds))

  await sendVideoEvent('onVideoSeek', { currentTime: seconds, seekTime: seconds })
  await waitFor(async () => {
    await sendProgress({ currentTime: seconds + 1 })
    expect(getApplication().store.player.progress).toBe((seconds + 1) * 1000)
  })
})

it('goes on with the film, and then with the home page, when the activity is made anew', async () => {
  await renderApplication({ account: 'alex' })
  await playFilm()
  const { uri } = getVideoView().props.src
  await recreateActivity()
  await waitForScreen('PlayerScreen')
  await waitFor(() => expect(getVideoView().props.src).toMatchObject({ uri, startPosition: 600_000 }))

  getApplication().navigationServices.goBack()
  await waitForScreen('BaseScreen')
  await recreateActivity()
  await waitForScreen('BaseScreen')
  if (isTV) await waitFor(() => expect(getVideoView().props.src.uri).toContain('/live/'))
})
