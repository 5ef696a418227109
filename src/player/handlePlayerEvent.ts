import { Linear, Program } from '@integration'
import { action } from 'mobx'
import { performanceAnalytics } from '@/analytics/performanceAnalytics'
import { logger } from '@/logging/logger'
import { picture } from '@/picture/picture'
import type { DeviceCapabilities, PlayerEventPayload, PlayerState } from '@/platform/player/events'
import { checkConnection } from '@/stores/checkConnection'
import { setPlayerVisibility, setVolume } from './bridge/nativeCommands'
import { nativePlayerEventJSONParser } from './bridge/nativePlayerEventJSONParser'
import { onPlayAssetEnded } from './control/onPlayAssetEnded'
import { checkSlowConnection } from './events/checkSlowConnection'
import { getSeekThreshold } from './events/getSeekThreshold'
import { handleTimeUpdateEvent } from './events/handleTimeUpdateEvent'
import { handleLoadFailure, handlePlaybackError } from './events/playbackFailures'
import { stopLoadingMeasurement } from './loadingPhases'
import { playerStore } from './PlayerStore'
import { isPlayerAssetRestricted } from './playerRestriction'
import { setCurrentTime } from './position/setCurrentTime'
import { markSelectedTrack, setPlayerTracks } from './tracks/playerTracks'
import { AudioTrack, TextTrack, VideoTrack } from './tracks/Track'

const log = (message: string): void => logger.log(message, { category: 'PLAYER_EVENT' })

/** For a write that the playback analytics, which hear the same event after this handler, must not see yet. */
const afterOtherListeners = (write: () => void): void => void setTimeout(write)

export const handlePlayingEvent = action((): void => {
  picture.send({ type: 'moves' })
  setPlayerVisibility(true)
  playerStore.timeEventLock = false
  playerStore.onEvent.emit('playing')
  playerStore.clearMulticastWatchdog()
  stopLoadingMeasurement()
  performanceAnalytics.emitEvent({ type: 'playbackStart', stage: 'stop' })
  performanceAnalytics.emitEvent({ type: 'playbackResume', stage: 'stop' })
})

/** Paused before its first picture, a load is over too: "playing" won't come until the viewer resumes. */
const handlePause = (): void => {
  const wasLoading = picture.state.stream === 'loading'
  picture.send({ type: 'standsStill' })
  if (!wasLoading) return
  playerStore.timeEventLock = false
  playerStore.clearMulticastWatchdog()
  if (!isPlayerAssetRestricted()) setPlayerVisibility(true)
}

const handleLoadMediaSuccess = (): void => {
  playerStore.prevPlayMode = playerStore.currentPlayMode
  playerStore.currentPlayMode = playerStore.nextPlayMode
}

export const handleDrmInitialized = (capabilities: DeviceCapabilities): void => {
  playerStore.isHardwareHevcSupported = capabilities.isHardwareHevcSupported
  playerStore.isSoftwareHevcSupported = capabilities.isSoftwareHevcSupported
  playerStore.isHardwareDrmSupported = capabilities.isHardwareDrmSupported
}

const handleStateChange = (state: PlayerState): void => {
  log(`New state: ${state}`)
  playerStore.state = state
  if (state === 'READY') setVolume(playerStore.volume)
  else if (state === 'BUFFERING') {
    picture.send({ type: 'stalled' })
    void checkConnection()
  }
}

/** The bar of a broadcast stands for its whole programme, the stream for what can be played of it. */
const getBarDuration = (): number => {
  const { isLive, duration, currentProgramStartDate: start, currentProgramEndDate: end } = playerStore
  return isLive && start ? end - start : duration
}

const handleEnd = (): void => {
  const { asset, isRecord } = playerStore
  // A channel has no end: its stream has broken off.
  if (asset instanceof Linear) picture.send({ type: 'died', isOutage: true })
  else if (asset instanceof Program && !isRecord) {
    // The last time update falls short of the end or is throttled away, and a seek to the end leaves the lock set.
    playerStore.timeEventLock = false
    void setCurrentTime(asset.data.duration / 1000)
  } else picture.send({ type: 'dropped' })
  onPlayAssetEnded()
}

/** Turns the native player's events into the store's state. One action per event, so views render once. */
export const handlePlayerEvent = action((payload: PlayerEventPayload): void => {
  const event = nativePlayerEventJSONParser(payload)
  switch (event?.type) {
    case 'loadMediaSuccess':
      // A throttled update would give the new stream the position of the previous one.
      handleTimeUpdateEvent.cancel()
      handleLoadMediaSuccess()
      break
    case 'canPlay':
      playerStore.onEvent.emit('canPlay')
      break
    case 'play':
      afterOtherListeners(() => {
        playerStore.isFirstPlaySent = true
      })
      break
    case 'playing':
      handlePlayingEvent()
      break
    case 'pause':
      log('pause')
      handlePause()
      break
    case 'stopped':
      log('stopped')
      // The report can be late, and the next load under way.
      if (picture.state.stream !== 'loading') picture.send({ type: 'stopped' })
      break
    case 'ended':
      handleEnd()
      break
    case 'stateChanged':
      handleStateChange(event.newState)
      break
    case 'seeking':
      // A throttled update would put the position from before the seek back.
      handleTimeUpdateEvent.cancel()
      afterOtherListeners(() => setCurrentTime(event.targetPosition))
      break
    case 'timeUpdate':
      handleTimeUpdateEvent(event)
      break
    case 'durationChanged':
      playerStore.duration = event.duration * 1000
      playerStore.seekThreshold = getSeekThreshold(getBarDuration())
      break
    case 'loadedTimeRanges':
      playerStore.timeRanges = event.timeRanges
      break
    case 'playbackInfoUpdated':
      playerStore.audioBitrate = event.audioBitrate
      if (event.videoBitrate >= 0 && event.videoBitrate !== playerStore.videoBitrate)
        checkSlowConnection(event.videoBitrate)
      playerStore.videoBitrate = event.videoBitrate
      break
    case 'drmInitialized':
      handleDrmInitialized(event)
      break
    case 'tracksAvailable':
      setPlayerTracks(event.text, event.audio, event.video)
      break
    case 'textTrackChanged':
      markSelectedTrack(new TextTrack(event))
      break
    case 'audioTrackChanged':
      markSelectedTrack(new AudioTrack(event))
      break
    case 'videoTrackChanged':
      markSelectedTrack(new VideoTrack(event))
      break
    case 'loadMediaFailed':
      handleLoadFailure(event)
      break
    case 'error':
      handlePlaybackError(event)
      break
  }
})
