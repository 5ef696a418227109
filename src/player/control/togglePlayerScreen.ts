import { appStore } from '@integration'
import { action } from 'mobx'
import { leavePlayer } from '@/parental/openedScreens'
import { picture } from '@/picture/picture'
import { playerStore } from '../PlayerStore'
import { unseenPlayout } from './playoutSession'
import { playRequests } from './playRequests'
import { unMuteVideo } from './volume'

export const togglePlayerScreen = action((isMounted: boolean): void => {
  playerStore.maxiActive = !isMounted
  playerStore.isPlayerScreenMounted = isMounted
  unseenPlayout.setPlayerScreenOpen(isMounted)
  if (isMounted) {
    unMuteVideo()
    return
  }
  // A film that was left while it was being looked up must not start behind the next screen.
  if (!playerStore.asset && playerStore.nextPlayMode !== 'LIVE') {
    playRequests.dropPending()
    picture.send({ type: 'cancelled' })
  }
  leavePlayer()
  appStore.playoutStoreV2.stopPlayback()
})
