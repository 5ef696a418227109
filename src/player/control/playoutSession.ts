import { appStore, Linear, type Playable, type PlayoutParams, ProgramStateV2 } from '@integration'
import { playerStore } from '../PlayerStore'

const isRequested = (asset: Playable | undefined, { id, externalId }: PlayoutParams): boolean => {
  if (!asset) return false
  return id ? String(asset.id) === String(id) : 'externalId' in asset.data && asset.data.externalId === externalId
}

/** After a lookup that found nothing the playout store still holds the previous asset. */
export const isPlayoutOpen = (params: PlayoutParams): boolean => {
  const { currentAsset, mosaicAsset } = appStore.playoutStoreV2
  return isRequested(currentAsset, params) || isRequested(mosaicAsset, params)
}

let latestPlayout: PlayoutParams | undefined
let leftPlayout: PlayoutParams | undefined

/** What the viewer has left the player screen without having seen. The page below must not ask for its PIN. */
export const unseenPlayout = {
  begin(params: PlayoutParams): void {
    latestPlayout = params
  },

  setPlayerScreenOpen(isOpen: boolean): void {
    leftPlayout = !isOpen && playerStore.isLoading ? latestPlayout : undefined
  },

  includes: (asset: Playable): boolean => leftPlayout !== undefined && isRequested(asset, leftPlayout),
}

export const needsNewPlayout = (params: PlayoutParams): boolean => {
  const { asset, shouldLoadNewLive } = playerStore
  // The parental check must judge what is on the air now, not the programme at which the channel was paused.
  const isProgramOver = asset instanceof Linear && asset.currentProgram?.programState === ProgramStateV2.PAST
  // An overtaken request may have moved the playout on, or be about to.
  const hasPlayoutMoved = appStore.playoutStoreV2.isOpening || !isPlayoutOpen(params)
  return params.id !== asset?.id || shouldLoadNewLive || Boolean(params.externalId) || isProgramOver || hasPlayoutMoved
}
