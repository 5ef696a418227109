import { action } from 'mobx'
import { playerStore } from '../PlayerStore'

export const setIsLoadingPlayer = action((isLoading: boolean): void => {
  playerStore.isLoading = isLoading
})

export const setIsLoadingPlayerRetry = action((isLoadingRetry: boolean): void => {
  playerStore.isLoadingRetry = isLoadingRetry
})

export const handleLoadMediaSuccess = action((): void => {
  playerStore.prevPlayMode = playerStore.currentPlayMode
  playerStore.currentPlayMode = playerStore.nextPlayMode
})
