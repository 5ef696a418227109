import { appStore, Linear, Program, ProgramStateV2 } from '@integration'
import { runInAction } from 'mobx'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { picture } from '@/picture/picture'
import { play, playLive } from '../control/play'
import { playRequests } from '../control/playRequests'
import { LoadingPhase, startLoadingPhase } from '../loadingPhases'
import { playerStore } from '../PlayerStore'
import { playerParamsData } from '../params/playerParamsData'
import { syncAssetMetas } from '../params/syncAssetMetas'
import { setTimeEventLock } from './setTimeEventLock'

const playFromBeginning = async (program: Program): Promise<void> => {
  const isSamePlayback = playRequests.watch()
  const isOnAir = program.programState === ProgramStateV2.LIVE
  runInAction(() => {
    picture.send({ type: 'changes' })
    playerStore.isFirstPlaySent = false
    playerStore.isLive = isOnAir
    playerStore.nextPlayMode = isOnAir ? 'STARTOVER' : 'CATCHUP'
  })
  await syncAssetMetas()
  if (!isSamePlayback()) return
  runInAction(() => {
    playerStore.currentProgramTime = program.data.startDate
    playerStore.progress = 0
  })
  // No playout parameters: the session already holds the programme.
  void play({
    playerParams: isOnAir ? playerParamsData.startOver : playerParamsData.catchup,
    startPosition: { type: 'BEGINNING' },
    resetStore: false,
  })
}

/** A catch-up or start-over programme has ended, and the playout session has chosen what follows. */
export const playNextProgram = async (): Promise<void> => {
  setTimeEventLock(true)
  startLoadingPhase(LoadingPhase.stopping)
  const next = appStore.playoutStoreV2.currentAsset
  if (next instanceof Program) await playFromBeginning(next)
  // The next programme has no catch-up: the session has gone back to the channel, or has ended.
  else if (next instanceof Linear) playLive({ id: next.id, resetStore: false })
  else if (navigationServices.getCurrentScreen() === Screens.PlayerScreen) navigationServices.goBack()
}
