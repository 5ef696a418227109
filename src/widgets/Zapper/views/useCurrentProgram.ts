import type { Linear, Program } from '@integration'
import { getShownTime } from '@integration'
import { getRecordIcon, getShownTitle, getTimeSpan } from '@/guide/programLabels'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { getWatchedProgress } from '@/player/position/watchedProgress'
import { isRecordingChanging } from '@/programmes/getRecordingMethod'
import { isProgramMosaicEvent } from '@/programmes/mosaic'
import { isLiveProgram } from '@/programmes/programState'
import { getProgramDescription, getProgramInfo } from '@/programmes/programTexts'
import { getProgramDefaultPoster, getProgramPoster } from './posters'

export interface CurrentProgramSource {
  program: Program
  selectedChannel: Linear | undefined
}

export const useCurrentProgram = ({ program, selectedChannel }: CurrentProgramSource) => {
  // Read for its tick: the progress moves on once a minute.
  getShownTime()
  const { notFound, metas, images } = program.data
  const isLocked = shouldAssetBeLocked(program)
  const description = getProgramDescription(program)
  return {
    title: getShownTitle(program),
    description: description ? `| ${description}` : '',
    isRecordingPending: isRecordingChanging(program),
    recordingIcon: getRecordIcon(program),
    info: metas && !isLocked ? getProgramInfo(program) : '',
    progress: isLiveProgram(program) ? getWatchedProgress(program) : undefined,
    poster: notFound ? getProgramDefaultPoster(selectedChannel?.data.images) : getProgramPoster(images),
    isLocked,
    isMosaic: isProgramMosaicEvent(program),
    formattedTime: getTimeSpan(program),
  }
}
