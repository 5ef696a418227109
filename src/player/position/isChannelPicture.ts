import { Linear } from '@integration'
import { playerStore } from '../PlayerStore'

/** The channel itself plays or is being loaded, not one of its programmes. A load replaces the asset only later. */
export const isChannelPicture = (): boolean => {
  const { isLoading, nextPlayMode, asset } = playerStore
  return isLoading ? nextPlayMode === 'LIVE' : asset instanceof Linear
}
