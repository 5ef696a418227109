import { action } from 'mobx'
import { playerStore } from '../PlayerStore'
import { resetPlayerValues } from '../params/resetPlayerValues'

export const resetPlayerStore = action((): void => {
  resetPlayerValues()
  playerStore.asset = undefined
})
