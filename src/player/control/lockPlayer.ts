import { recovery } from '../recovery/recovery'
import { stopAndHidePlayer } from './stopAndHidePlayer'

/** What may not be seen without the PIN stops, and comes back only with it. */
export const lockPlayer = (): void => {
  stopAndHidePlayer()
  recovery.send({ type: 'locked' })
}
