import { action } from 'mobx'
import { type PlayerStore, playerStore } from '../PlayerStore'

/** Clears what belongs to one asset's playback. The asset itself, the loading state and the volume stay. */
export const resetPlayerValues = action((): void => {
  Object.assign(playerStore, {
    isMetasLoaded: false,
    isFirstPlaySent: false,
    disableActions: false,
    shouldLoadNewLive: false,
    isRecord: false,
    tracksLoaded: false,
    isPlayPauseDisabled: false,
    isStartOverDisabled: false,
    progress: 0,
    progressBuffer: 0,
    duration: 0,
    currentProgramTime: 0,
    currentProgramStartDate: 0,
    currentProgramEndDate: 0,
    normalizedCurrentTime: 0,
    currentProgramId: 0,
    requiredAccessLevel: 0,
    currentLinearId: 0,
    videoBitrate: 0,
    audioBitrate: 0,
    currentPlayMode: 'NONE',
    metas: { seasonNumber: 0, episodeNumber: 0, duration: 0 },
    audioTracks: [],
    videoTracks: [],
    textTracks: [],
    chosenLanguages: {},
    lowestBitrate: null,
    ffEnabled: true,
    isMulticastAvailable: undefined,
  } satisfies Partial<PlayerStore>)
  playerStore.clearMulticastWatchdog()
})
