import type { Playable } from '../../catalogue/entities/Entity'

export enum PlayoutStoreV2Type {
  LIVE = 'live',
  CATCHUP = 'catchup',
  /** A programme that is still on air, from its beginning or a chosen time. */
  START_OVER = 'startOver',
  VOD = 'vod',
  /** A recording; `id` is its programme's. */
  NPVR = 'npvr',
  /** The tutorial video. */
  WELCOME_POPUP = 'welcome_popup',
}

/** Which picture of a mosaic plays. */
export interface MosaicChoice {
  /** The external id of the picture's channel, or of its programme when the mosaic plays as catch-up. */
  externalId?: string
  loadFirstSubStream?: boolean
}

/** A request to play. The asset is the first of `playableAsset`, `id` and `externalId` that is given. */
export interface PlayoutParams {
  type: PlayoutStoreV2Type
  playableAsset?: Playable
  id?: number | string
  externalId?: string
  autoplayNextProgram?: boolean
  saveLastWatched?: boolean
  /** The moment whose programme becomes a channel's current one, in milliseconds since 1970. Now by default. */
  liveTimestamp?: number
  /** It plays in the inline player of the home page. */
  isMaxiPlayer?: boolean
  mosaic?: MosaicChoice
  /** Whether mosaic events are followed at all. True by default. */
  loadMosaic?: boolean
}
