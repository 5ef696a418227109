import { action } from 'mobx'
import { playerStore } from '../PlayerStore'
import { resetPlayerValues } from '../params/resetPlayerValues'
import { recovery } from '../recovery/recovery'

export const resetPlayerStore = action((): void => {
  resetPlayerValues()
  playerStore.asset = undefined
  recovery.send({ type: 'dropped' })
})
