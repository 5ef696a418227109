import { reaction } from 'mobx'
import { isServiceAway } from '@/errors/isServiceAway'
import { picture } from '@/picture/picture'
import { AppStoreState } from '@/stores/AppStoreState'
import { appStateStore } from '@/stores/appStateStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { lookStore } from '@/stores/lookStore'
import { runState } from '@/stores/runState'
import { endPlayback } from './control/endPlayback'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { isPictureSeen } from './isPictureSeen'
import { keepPicture } from './keepPicture'
import { playerStore } from './PlayerStore'
import { followProfileLanguages } from './tracks/playerTracks'

/** To the network and to the service, as far as the viewer is told. */
const isConnected = (): boolean => connectivityStore.isConnectedToNetwork && !isServiceAway()

/** Stops a picture that nobody can see, and tells the picture when it may come back. Returns the disposer. */
export const followAppState = (): (() => void) => {
  const stops = [
    keepPicture(),
    followProfileLanguages(),
    reaction(
      () => runState.appStoreState === AppStoreState.LOADED_OFFLINE,
      // The offline screens would leave the channel to be heard without its picture.
      isOffline => isOffline && (playerStore.asset || playerStore.isLoading) && endPlayback(),
    ),
    reaction(
      isPictureSeen,
      isSeen => {
        if (isSeen) return
        stopAndHidePlayer()
        picture.send({ type: 'left' })
      },
      { fireImmediately: true },
    ),
    reaction(
      // Who comes back without a connection sees the first try fail, and reads why.
      () => isPictureSeen() && appStateStore.isInFront && (isConnected() || picture.state.isAway),
      canReturn => {
        if (!canReturn) return
        if (picture.state.isAway) lookStore.notePresence()
        picture.send({ type: 'returned' })
      },
      { fireImmediately: true },
    ),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
