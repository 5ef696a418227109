import { screen } from '@testing-library/react-native'
import { settle } from './renderApplication'
import { LOADED_FILM } from './standIns/video'

/** The native video view, if one is mounted. It decodes nothing: tests send its events. */
export const queryVideoView = () => screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RCTVideo')[0]

export const getVideoView = () => {
  const view = queryVideoView()
  if (!view) throw new Error('No video view is mounted')
  return view
}

/** Sends a native event, such as "onVideoProgress". */
export const sendVideoEvent = async (name: string, nativeEvent: object = {}): Promise<void> => {
  getVideoView().props[name]({ nativeEvent })
  await settle()
}

/** Lets the mounted view load and run. */
export const startVideo = async (loaded: object = {}): Promise<void> => {
  await sendVideoEvent('onVideoBuffer', { isBuffering: true })
  await sendVideoEvent('onVideoBuffer', { isBuffering: false })
  await sendVideoEvent('onVideoLoad', { ...LOADED_FILM, ...loaded })
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: true, isSeeking: false })
}
