import { replay, resumePlaying } from '@/player/control/playbackControls'
import { reloadPlayerWithExistingAsset } from '@/player/control/reloadPlayerWithExistingAsset'
import { fastForward, rewind } from '@/player/control/skip'
import { playerStore } from '@/player/PlayerStore'

const userActions = {
  startOver: replay,
  resumePlay: resumePlaying,
  retry: reloadPlayerWithExistingAsset,
  rewind,
  fastForward,
  getIsPlaying: () => playerStore.isPlaying,
  getMetas: () => playerStore.metas,
}

export const usePlayerUserActions = () => userActions
