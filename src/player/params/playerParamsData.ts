import type { PlayoutStoreV2Type } from '@integration'
import type { PlayerParams } from '@/platform/player/commands'

const MEDIA = { assetType: 'media', assetReferenceType: 'media', playbackContextType: 'playback' } as const

/** What the native player must know of each kind of playout. */
export const playerParamsData: Readonly<Record<`${PlayoutStoreV2Type}`, Readonly<PlayerParams>>> = {
  catchup: { assetType: 'epg', assetReferenceType: 'epg_internal', playbackContextType: 'catchup' },
  startOver: { assetType: 'epg', assetReferenceType: 'epg_internal', playbackContextType: 'start_over' },
  npvr: { assetType: 'recording', assetReferenceType: 'npvr', playbackContextType: 'playback' },
  vod: MEDIA,
  live: MEDIA,
  welcome_popup: MEDIA,
}

export const getMulticastPlayerParams = (adapterData: PlayerParams['adapterData']): PlayerParams => ({
  ...playerParamsData.live,
  adapterData,
})
