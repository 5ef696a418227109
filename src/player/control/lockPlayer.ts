import { picture } from '@/picture/picture'
import { stopAndHidePlayer } from './stopAndHidePlayer'

/** What may not be seen without the PIN stops, and comes back only with it. */
export const lockPlayer = (): void => {
  stopAndHidePlayer()
  picture.send({ type: 'locked' })
}
