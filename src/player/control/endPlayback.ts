import { action } from 'mobx'
import { picture } from '@/picture/picture'
import { playRequests } from './playRequests'
import { resetPlayerStore } from './resetPlayerStore'
import { stopAndHidePlayer } from './stopAndHidePlayer'

/** For good: nothing that was asked for starts late or comes back with the application. */
export const endPlayback = action((): void => {
  playRequests.dropPending()
  stopAndHidePlayer()
  resetPlayerStore()
  picture.send({ type: 'cancelled' })
})
