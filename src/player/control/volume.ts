import { setVolume } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'

export const muteVideo = (): void => setVolume(0)

export const unMuteVideo = (): void => setVolume(1)

export const toggleMute = (): void => setVolume(playerStore.volume ? 0 : 1)
