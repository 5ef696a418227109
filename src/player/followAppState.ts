import { reaction } from 'mobx'
import { ErrorType } from '../errors/ErrorType'
import { errorStore } from '../errors/errorStore'
import { appStateStore } from '../stores/appStateStore'
import { connectivityStore } from '../stores/connectivityStore'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { isPictureSeen } from './recovery/isPictureSeen'
import { keepPicture } from './recovery/keepPicture'
import { recovery } from './recovery/recovery'
import { followProfileLanguages } from './tracks/playerTracks'

/** To the network and to the service, as far as the viewer is told. */
const isConnected = (): boolean => connectivityStore.isConnectedToNetwork && !errorStore.hasError(ErrorType.Offline)

/** Stops a picture that nobody can see, and tells the recovery when it may come back. Returns the disposer. */
export const followAppState = (): (() => void) => {
  const stops = [
    keepPicture(),
    followProfileLanguages(),
    reaction(
      () => (isPictureSeen() ? appStateStore.isInFront && isConnected() : undefined),
      canReturn => {
        if (canReturn) recovery.send({ type: 'returned' })
        else if (canReturn === undefined) {
          stopAndHidePlayer()
          recovery.send({ type: 'left' })
        }
      },
      { fireImmediately: true },
    ),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
