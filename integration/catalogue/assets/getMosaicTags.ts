import type { LinearChannelType } from '../../foundation/constants/assets'
import { parseTagKeyValue } from '../../foundation/metadata/parseTagKeyValue'
import type { PlainTags } from '../../foundation/metadata/plainMetadata'

/** One stream of a mosaic. */
export interface MosaicChannel {
  order: number
  audioLang?: string
  channelExternalId?: string
  title?: string
  programExternalId?: string
}

/** A mosaic shows several channels of one event at once. */
export interface MosaicTags {
  /** Whether the programme is the mosaic itself or one of its streams. */
  type?: `${LinearChannelType}`
  mosaicProgramExternalId?: string
  sourceProgramExternalId?: string
  mosaicChannelsInfo?: MosaicChannel[]
}

const TYPES: readonly string[] = ['hidden', 'video', 'mosaic'] satisfies `${LinearChannelType}`[]

const readInfo = (text: string): MosaicTags => {
  if (!text.includes('=')) return TYPES.includes(text) ? { type: text as MosaicTags['type'] } : {}
  const { MosaicProgramExternalId, SourceProgramExternalId } = parseTagKeyValue(text)
  return {
    ...(MosaicProgramExternalId && { mosaicProgramExternalId: MosaicProgramExternalId }),
    ...(SourceProgramExternalId && { sourceProgramExternalId: SourceProgramExternalId }),
  }
}

const readChannel = (text: string): MosaicChannel => {
  const { Order, AudioLang, ChannelExternalId, Title, ProgramExternalID } = parseTagKeyValue(text)
  return {
    order: Number(Order),
    audioLang: AudioLang,
    channelExternalId: ChannelExternalId,
    title: Title,
    programExternalId: ProgramExternalID,
  }
}

export const getMosaicTags = ({ MosaicInfo = [], MosaicChannelsInfo }: PlainTags): MosaicTags => ({
  ...Object.assign({}, ...MosaicInfo.map(readInfo)),
  ...(MosaicChannelsInfo && {
    mosaicChannelsInfo: MosaicChannelsInfo.filter(text => text.includes('=')).map(readChannel),
  }),
})
