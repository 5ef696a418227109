import { action } from 'mobx'
import { playerStore } from '../PlayerStore'

export const setTimeEventLock = action((isLocked: boolean): void => {
  playerStore.timeEventLock = isLocked
})
