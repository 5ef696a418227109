import { picture } from '../../picture/picture'
import { stopAndHidePlayer } from '../control/stopAndHidePlayer'

/** The picture has ended, and what follows it can't be found. */
export const raisePlayerError = (): void => {
  stopAndHidePlayer()
  picture.send({ type: 'failed', isOutage: true })
}
