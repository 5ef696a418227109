import { Linear, type Playable, Program, ProgramStateV2 } from '@integration'
import { playerStore } from '@/player/PlayerStore'
import { getStreamOrderText } from '@/widgets/MosaicVerticalList/getStreamOrderText'

/** The asset's place among the mosaic's streams, or an empty text. */
export const getMosaicOrderString = (asset: Playable | undefined): string => {
  const { isMosaic, mosaicAsset, mosaicHiddenChannels: streams } = playerStore
  if (!isMosaic || !mosaicAsset || !streams) return ''
  const isLiveChannel = asset instanceof Linear && asset.currentProgram?.programState === ProgramStateV2.LIVE
  const stream = streams.find(({ channelExternalId, programExternalId }) =>
    isLiveChannel
      ? channelExternalId === asset.data.externalId
      : asset instanceof Program && programExternalId === asset.data.externalId,
  )
  return stream?.order ? getStreamOrderText(stream.order, streams.length) : ''
}
