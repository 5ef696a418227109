import { action } from 'mobx'
import { playerStore } from './PlayerStore'

/** Opens or closes the list of a mosaic's streams over the player. */
export const setIsShowingHiddenChannels = action((isShowing: boolean): void => {
  playerStore.isShowingHiddenChannels = isShowing
})
