import { appStore, Linear, type Playable } from '@integration'
import type { StartPosition } from '@/picture/StartPosition'
import { isIOS } from '@/platform/device'
import type { PlayerParams, StreamerType } from '@/platform/player/commands'
import { getOttAnalyticsConfig } from '../options/getOttAnalyticsConfig'
import { getYouboraParams } from '../options/youbora'
import { playerStore } from '../PlayerStore'
import { getBookmark } from './getBookmark'
import { getMulticastPlayerParams } from './playerParamsData'

const getCalculatedFormat = ({ data }: Linear): string | undefined =>
  data.mediaFilesTypes.find(type => type?.includes(playerStore.codec) && type.includes(playerStore.quality))

const getFormatForPlayerParams = (asset: Playable): string | undefined => {
  const formats = appStore.dms?.filesFormat
  if (!(asset instanceof Linear)) return formats?.VOD?.[0]
  return playerStore.isMulticastAvailable ? getCalculatedFormat(asset) : formats?.LIVE?.[0]
}

const getStreamerType = (): StreamerType => {
  if (playerStore.isMulticastAvailable) return 'multicast'
  return isIOS ? 'applehttp' : 'mpegdash'
}

const setPlayerParamsDefaultValues = (params: PlayerParams, asset: Playable): void => {
  const { disableMediaMark, disableMediaHit } = params.plugins?.ottAnalytics ?? {}
  const epgId = asset instanceof Linear ? playerStore.currentProgramId : undefined
  params.format ||= getFormatForPlayerParams(asset)
  params.protocol = playerStore.isMulticastAvailable ? 'all' : 'https'
  params.streamerType = getStreamerType()
  params.plugins = {
    youbora: getYouboraParams(asset),
    ottAnalytics: getOttAnalyticsConfig({ epgId, disableMediaMark, disableMediaHit }),
  }
}

const setStartPosition = (params: PlayerParams, start: StartPosition): void => {
  if (start.type === 'TIME') params.startPosition = Math.round(start.timeSeconds)
  else params.startPosition = start.type === 'BOOKMARK' ? getBookmark() : 0
  playerStore.normalizedCurrentTime = params.startPosition
  // The viewer can seek before the first time update.
  playerStore.progress = params.startPosition * 1000
  if (playerStore.isLive) playerStore.currentProgramTime = playerStore.currentProgramStartDate + playerStore.progress
}

const setPlayerAdapterData = (params: PlayerParams): void => {
  const { isMulticastAvailable, codec, quality, drm } = playerStore
  if (isMulticastAvailable) Object.assign(params, getMulticastPlayerParams({ codec, quality, drm }))
  else delete params.adapterData
}

/** Completes a copy of `base` for the store's asset, stores it and returns it. */
export const setPlayerParams = (base: Readonly<PlayerParams>, startPosition?: StartPosition): PlayerParams => {
  const { asset, volume } = playerStore
  const params = { ...base }
  if (asset) setPlayerParamsDefaultValues(params, asset)
  if (volume < 1) params.initialVolume = volume
  else delete params.initialVolume
  if (asset && startPosition) setStartPosition(params, startPosition)
  // Last, so that its type values win.
  setPlayerAdapterData(params)
  playerStore.playerParams = params
  return params
}
