import type { PlayerParams } from '../commands'

/** A film, an episode or a channel. */
export const MEDIA: PlayerParams = { assetType: 'media', assetReferenceType: 'media', playbackContextType: 'playback' }
export const START_OVER: PlayerParams = {
  assetType: 'epg',
  assetReferenceType: 'epg_internal',
  playbackContextType: 'start_over',
}
export const CATCH_UP: PlayerParams = { ...START_OVER, playbackContextType: 'catchup' }
export const RECORDING: PlayerParams = {
  assetType: 'recording',
  assetReferenceType: 'npvr',
  playbackContextType: 'playback',
}
