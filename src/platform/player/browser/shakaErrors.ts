import { CONNECTION_ERROR, type PlaybackError } from '../events'

/** The numbers of `shaka.util.Error`, which can't be imported without loading the library. */
const RECOVERABLE = 1
const NETWORK = 1
const ERROR_TYPES: Record<number, string> = {
  [NETWORK]: 'IO_ERROR',
  3: 'RENDERER_ERROR',
  4: 'SOURCE_ERROR',
  6: 'DRM_ERROR',
}
const NO_ANSWER_CODES = [1002, 1003]

interface ShakaError {
  severity: number
  category: number
  code: number
}

const isShakaError = (error: unknown): error is ShakaError =>
  typeof error === 'object' && error !== null && 'category' in error && 'code' in error

/** Shaka tries again by itself. */
export const isRecoverable = (error: unknown): boolean => isShakaError(error) && error.severity === RECOVERABLE

export const isNetworkError = (error: unknown): boolean => isShakaError(error) && error.category === NETWORK

/** Only the code is passed on: the error's data holds addresses, which may carry a token. */
export const toPlaybackError = (error: unknown): PlaybackError => {
  if (!isShakaError(error)) return { errorType: 'UNEXPECTED_ERROR', errorCode: '0' }
  if (NO_ANSWER_CODES.includes(error.code)) return CONNECTION_ERROR
  return { errorType: ERROR_TYPES[error.category] ?? 'UNEXPECTED_ERROR', errorCode: String(error.code) }
}
