import { action } from 'mobx'
import { picture } from '@/picture/picture'
import { playerStore } from '../PlayerStore'
import { resetPlayerValues } from '../params/resetPlayerValues'

export const resetPlayerStore = action((): void => {
  resetPlayerValues()
  playerStore.asset = undefined
  picture.send({ type: 'dropped' })
})
