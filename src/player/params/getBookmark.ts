import { Program } from '@integration'
import { playerStore } from '../PlayerStore'
import { WATCH_PROGRESS_COMPLETED } from '../position/watchedProgress'

/** Seconds. What was watched to its end starts again from the beginning; a recording never does. */
export const getBookmark = (): number => {
  const { asset, isRecord } = playerStore
  if (isRecord && asset instanceof Program) return asset.record?.bookmark?.position ?? 0
  const { position = 0, duration = 0 } = asset?.bookmark ?? {}
  return (position / duration) * 100 < WATCH_PROGRESS_COMPLETED ? position : 0
}
