import { analyticsEvents } from '@integration'
import { action } from 'mobx'
import { PixelRatio } from 'react-native'
import { sendAnalyticsByType } from '@/analytics/sendAnalyticsByType'
import { performanceMeasurementTool } from '@/logging/performanceMeasurementTool'
import { picture } from '@/picture/picture'
import type { PlayerParams } from '@/platform/player/commands'
import { playerStore } from '../PlayerStore'
import { playerNative } from './playerNative'

/** The player's commands as the application calls them: they also keep the player store in step. */

export const loadMedia = action((id: number | string, zs: string, params: PlayerParams): void => {
  playerStore.tracksLoaded = false
  playerStore.isStopped = false
  performanceMeasurementTool.emmit({ type: 'playerLoading', phase: 4, position: 'stop', hasNextPhase: true })
  playerNative.loadMedia(id, zs, params)
})

/** A silent stop is not reported to the analytics. */
export const stop = (silent = false): void => {
  if (!silent) sendAnalyticsByType({ type: 'ACTION', action: analyticsEvents.PlaybackAction.stop })
  playerStore.isStopped = true
  playerNative.stop()
  picture.send({ type: 'stopped' })
}

export const setVolume = action((volume: number): void => {
  playerNative.setVolume(volume)
  playerStore.volume = volume
})

export const seekTo = (seconds: number): void => {
  if (!playerStore.disableActions) playerNative.seekTo(seconds)
}

export const setPlayerVisibility = (isVisible: boolean): void => {
  playerStore.isPlayerVisible = isVisible
  playerNative.setPlayerVisibility(isVisible)
}

/** The home page's inline player never keeps the screen on. */
export const setKeepAwake = (keepAwake: boolean): void => {
  if (!keepAwake || !playerStore.maxiActive) playerNative.setKeepAwake(keepAwake)
}

const toPixels = (size: number): number => PixelRatio.getPixelSizeForLayoutSize(size)

/** In layout units. On iOS and tvOS the host view takes the frame from the store. */
export const setNativePlayerFrame = action((width: number, height: number, yOffset: number): void => {
  playerStore.maxiPlayerHeight = height
  playerStore.maxiPlayerWidth = width
  playerStore.maxiPlayerYOffset = yOffset
  playerNative.setFrame(toPixels(width), toPixels(height), 0, playerStore.maxiActive ? toPixels(yOffset) : 0)
})

export const setNativePlayerFrameMatchParent = (): void => playerNative.setFrame(-1, -1, -1, -1)

export const changeTrack = (trackId: string): void => playerNative.changeTrack(trackId)

/** Bits per second; 0 lifts the cap. */
export const nativeSetMaxBitrate = (bitrate: number): void => playerNative.setMaxBitrate(bitrate)

export const nativePlay = (): void => playerNative.play()

export const nativePause = (): void => playerNative.pause()

export const nativeReplay = (): void => playerNative.replay()

export const nativeSetAutoplay = (autoplay: boolean): void => playerNative.setAutoplay(autoplay)
