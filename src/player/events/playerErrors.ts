import { stopAndHidePlayer } from '../control/stopAndHidePlayer'
import { recovery } from '../recovery/recovery'

/** The picture has ended, and what follows it can't be found. */
export const raisePlayerError = (): void => {
  stopAndHidePlayer()
  recovery.send({ type: 'failed', isOutage: true })
}
