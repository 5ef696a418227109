import { Linear, Program, ProgramStateV2 } from '@integration'
import { featureFlags } from '@/stores/featureFlags'

const mosaicInfoOf = (asset: unknown) => (asset instanceof Program ? asset.data.mosaicInfo : undefined)

/** The mosaic itself, or one of its streams. Always false while the operator has mosaics switched off. */
export const isProgramMosaicEvent = (program: unknown): boolean =>
  mosaicInfoOf(program)?.isMosaicEvent === '1' && featureFlags.QEL_MOSAIC_ENABLED

export const isProgramMosaic = (program: unknown): boolean =>
  isProgramMosaicEvent(program) && mosaicInfoOf(program)?.type === 'mosaic'

export const isProgramLiveMosaic = (program: unknown): boolean =>
  program instanceof Program && isProgramMosaic(program) && program.programState === ProgramStateV2.LIVE

/** A channel's current programme; any other asset as it is. */
export function getMosaicProgram<Asset>(asset: Asset): Exclude<Asset, Linear> | Program | undefined
export function getMosaicProgram(asset: unknown) {
  return asset instanceof Linear ? asset.currentProgram : asset
}

export const getMosaicHiddenChannels = (program: unknown) => mosaicInfoOf(program)?.mosaicChannelsInfo

export const getMosaicStreamTitles = (program: unknown): string | undefined =>
  getMosaicHiddenChannels(program)
    ?.map(({ title }) => title)
    .join(', ')

/** The external id of a programme's first mosaic stream: of its channel while live, otherwise of its programme. */
export const getExternalId = (asset: unknown, isLive: boolean): string | undefined => {
  const stream = getMosaicHiddenChannels(asset)?.[0]
  return isLive ? stream?.channelExternalId : stream?.programExternalId
}
