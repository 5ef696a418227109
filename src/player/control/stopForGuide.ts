import { recovery } from '../recovery/recovery'
import { stopAndHidePlayer } from './stopAndHidePlayer'

/** For operators who want no picture behind the guide. It comes back with `recovery`'s "returned". */
export const stopForGuide = (): void => {
  stopAndHidePlayer()
  recovery.send({ type: 'left' })
}

export const resumeAfterGuide = (): void => recovery.send({ type: 'returned' })
