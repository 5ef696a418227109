import { type Bookmark, getShownTime, PlayableAsset, Program, ProgramStateV2 } from '@integration'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { isLiveProgram, type Scheduled } from '@/programmes/programState'
import { clamp } from '@/utils/numbers'
import { playerStore } from '../PlayerStore'

/** In percent. Below it a bookmark is a place to resume from. */
export const WATCH_PROGRESS_COMPLETED = 99

export const getProgressPercentage = (start: number, end: number, value: number): number =>
  clamp(((value - start) / (end - start)) * 100, 0, 100)

export const getLiveProgramProgress = ({ data }: Scheduled): number =>
  getProgressPercentage(data.startDate, data.endDate, getShownTime())

const getBookmarkPercentage = (bookmark: Bookmark | undefined): number | undefined => {
  if (typeof bookmark?.position !== 'number') return undefined
  const percentage = getProgressPercentage(0, bookmark.duration, bookmark.position)
  return Number.isNaN(percentage) ? undefined : percentage
}

const getBookmark = (asset: PlayableAsset): Bookmark | undefined =>
  asset instanceof Program && asset.isRecorded ? (asset.recordBookmark ?? asset.bookmark) : asset.bookmark

export const getWatchedPercentageRecording = (program: Program): number | undefined =>
  getBookmarkPercentage(program.recordBookmark)

/** From 0 to 100: the elapsed part of a live programme, the player's position in what it plays, or the bookmark. */
export const getWatchedProgress = (asset: unknown): number | undefined => {
  if (!(asset instanceof PlayableAsset)) return undefined
  if (asset instanceof Program && isLiveProgram(asset)) return getLiveProgramProgress(asset)
  const isPlaying = asset.id === playerStore.asset?.id && playerStore.isPlaying
  return getBookmarkPercentage(
    isPlaying
      ? { position: playerStore.normalizedCurrentTime * 1000, duration: playerStore.duration }
      : getBookmark(asset),
  )
}

/** Whole minutes, 0 when unknown. Undefined for what is not played itself, such as a series. */
export const getWatchedRemainingTime = (asset: unknown): number | undefined => {
  if (!(asset instanceof PlayableAsset)) return undefined
  if (asset instanceof Program && asset.programState === ProgramStateV2.LIVE)
    return Math.round((asset.data.endDate - getShownTime()) / ONE_MINUTE_MILLISECONDS)
  const bookmark = getBookmark(asset)
  if (!bookmark || bookmark.finishedWatching) return 0
  return Math.max(0, Math.round((bookmark.duration - bookmark.position) / 60)) || 0
}
