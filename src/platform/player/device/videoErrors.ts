import type { OnVideoErrorData } from 'react-native-video'
import { CONNECTION_ERROR, type PlaybackError } from '../events'

/** Android's codes are those of its player with a "2" in front; the next digit names the family. */
const ANDROID_ERROR_TYPES: Record<string, string> = {
  22: 'IO_ERROR',
  23: 'SOURCE_ERROR',
  24: 'RENDERER_ERROR',
  25: 'RENDERER_ERROR',
  26: 'DRM_ERROR',
}
/** What a stream's server answers with an HTTP error arrives as an error of Core Media. */
const APPLE_ERROR_TYPES: Record<string, string> = {
  NSURLErrorDomain: 'IO_ERROR',
  CoreMediaErrorDomain: 'IO_ERROR',
  RCTVideo: 'DRM_ERROR',
}

/** Android's player has fallen behind what can still be loaded of a channel. */
export const BEHIND_LIVE_WINDOW = '21002'

/** Android: connection failed, timed out. Apple: timed out, no host, no connection, connection lost, offline. */
const NO_ANSWER_CODES = ['22001', '22002', '-1001', '-1003', '-1004', '-1005', '-1009']

/** Only the code is passed on: the texts hold addresses, which may carry a token. */
export const toPlaybackError = ({ error }: OnVideoErrorData): PlaybackError => {
  const errorCode = String(error.errorCode ?? error.code ?? 0)
  if (NO_ANSWER_CODES.includes(errorCode)) return CONNECTION_ERROR
  const errorType = error.domain ? APPLE_ERROR_TYPES[error.domain] : ANDROID_ERROR_TYPES[errorCode.slice(0, 2)]
  return { errorType: errorType ?? 'UNEXPECTED_ERROR', errorCode }
}
