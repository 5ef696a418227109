import { getShownMoment, getShownTime, Program, ProgramStateV2 } from '@integration'

/** A programme, or a guide's placeholder for one. Times are milliseconds since 1970. */
export interface Scheduled {
  data: { startDate: number; endDate: number }
}

/** Observers follow it. Unlike the entity's `programState`, a programme that starts exactly now is not live yet. */
export const getProgramState = ({ data: { startDate, endDate } }: Scheduled): ProgramStateV2 => {
  const now = getShownMoment()
  if (startDate > now) return ProgramStateV2.FUTURE
  return startDate < now && endDate > now ? ProgramStateV2.LIVE : ProgramStateV2.PAST
}

export const isLiveProgram = (asset: unknown): boolean =>
  asset instanceof Program && getProgramState(asset) === ProgramStateV2.LIVE

export const isCatchupExpired = (program: Program | undefined): boolean => {
  const expiration = program?.catchupExpirationTime
  return expiration !== undefined && getShownTime() > expiration
}

/** It has ended, and neither catch-up nor a recording brings it back. */
export const isGone = (asset: unknown): boolean =>
  asset instanceof Program && isCatchupExpired(asset) && !asset.isRecorded

export interface ProgramViewData {
  startDate?: number
  channelName?: string
  /** Until when it can be watched: the end of its recording, or else of its catch-up. */
  catchupAvailableTime?: number
}

export const getProgramViewData = (asset: unknown): ProgramViewData =>
  asset instanceof Program
    ? {
        startDate: asset.data.startDate,
        channelName: asset.linear?.data.title,
        catchupAvailableTime: asset.isRecorded ? asset.recordAvailableTime : asset.catchupAvailableTime,
      }
    : {}
