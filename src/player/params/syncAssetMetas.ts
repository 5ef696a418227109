import { appStore, Episode, getNow, Linear, type Playable, Program } from '@integration'
import { action, runInAction } from 'mobx'
import { getAssetRestrictions } from '@/parental/getAssetRestrictions'
import { picture } from '@/picture/picture'
import { getAssetTitle, getProgramTitle } from '@/programmes/programTexts'
import { playerStore } from '../PlayerStore'
import { syncMosaicMetas } from './syncMosaicMetas'

const copyTitleMetas = (asset: Exclude<Playable, Linear>): void => {
  const episode = asset instanceof Program || asset instanceof Episode ? asset.data : undefined
  playerStore.isAdult = asset.isAdult
  Object.assign(playerStore.metas, {
    title: getAssetTitle(asset),
    images: asset.data.images,
    duration: Number(asset.data.duration) || 0,
    seasonNumber: episode?.seasonNumber,
    episodeNumber: episode?.episodeNumber,
    episodeTitle: episode?.episodeName,
  })
}

const copyProgramMetas = ({ id, data, linear, isProgramRecord }: Program): void => {
  Object.assign(playerStore.metas, {
    images: linear?.data.images ?? data.images,
    channelName: linear?.data.title,
    channelNumber: linear?.channelNumber,
  })
  playerStore.isRecord = isProgramRecord
  playerStore.duration = data.duration
  playerStore.currentLinearId = linear?.id ?? 0
  playerStore.currentProgramId = id
  playerStore.ffEnabled = !linear?.data.blockFastForward
  playerStore.currentProgramStartDate = data.startDate ?? 0
  playerStore.currentProgramEndDate = data.endDate ?? 0
}

const copyChannelMetas = (channel: Linear): void => {
  const program = channel.currentProgram?.data
  const now = getNow()
  Object.assign(playerStore.metas, {
    title: channel.currentProgram && getProgramTitle(channel.currentProgram),
    seasonNumber: program?.seasonNumber ?? 0,
    episodeNumber: program?.episodeNumber ?? 0,
    episodeTitle: program?.episodeName ?? '',
    channelNumber: channel.channelNumber,
    channelName: channel.data.title,
    images: channel.data.images,
  })
  playerStore.isAdult = channel.currentProgram?.isAdult ?? false
  playerStore.disableActions = Boolean(program?.notFound) || !(program?.enableCatchUp || program?.enableStartOver)
  playerStore.currentProgramStartDate = program?.startDate ?? 0
  playerStore.currentProgramEndDate = program?.endDate ?? 0
  playerStore.currentProgramTime = now
  playerStore.livePlaybackRealProgress = 0
  playerStore.currentProgramId = program?.id ?? 0
  playerStore.requiredAccessLevel = getAssetRestrictions(channel).requiredAccessLevel
  playerStore.currentLinearId = channel.id
  playerStore.normalizedCurrentTime = (now - playerStore.currentProgramStartDate) / 1000
  playerStore.isPlayPauseDisabled = !program?.enableTrickPlay
  playerStore.isStartOverDisabled = !program?.enableStartOver
  playerStore.ffEnabled = !channel.data.blockFastForward
  playerStore.duration = program?.duration ?? 0
}

const copyMetas = action((asset: Playable | undefined): void => {
  if (asset instanceof Linear) copyChannelMetas(asset)
  else if (asset) copyTitleMetas(asset)
  if (asset instanceof Program) copyProgramMetas(asset)
  if (asset) syncMosaicMetas()
  playerStore.isMetasLoaded = true
})

/** Copies the playout store's asset into the player store. */
export const syncAssetMetas = async (): Promise<void> => {
  const asset = appStore.playoutStoreV2.currentAsset
  if (!asset) return copyMetas(undefined)
  // Before the wait: a position that arrives meanwhile would find the two stores apart and start a second load.
  runInAction(() => {
    playerStore.asset = asset
    picture.send({ type: 'found' })
  })
  const isMulticast = playerStore.isLoadingRetry
    ? playerStore.isMulticastAvailable
    : await appStore.playoutStoreV2.isMulticastPlayback()
  // A newer sync or a reset has overtaken this one.
  if (playerStore.asset !== asset) return
  runInAction(() => {
    playerStore.isMulticastAvailable = isMulticast
    copyMetas(asset)
  })
}
