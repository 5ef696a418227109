import type { Playable } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import type { Program } from '../../catalogue/entities/Program'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { findMosaicIds } from '../liveTv/mosaicPrograms'
import type { MosaicChoice, PlayoutStoreV2Type } from './PlayoutParams'
import {
  addDataToPlayoutProgram,
  findLinearById,
  findPlayableByExternalId,
  findProgramByExternalId,
  isMosaicProgram,
} from './playoutData'

/** During a mosaic event `asset` is the mosaic and `subAsset` the picture that plays. */
export interface Streams<T extends Playable = Playable> {
  asset: T
  subAsset?: T
}

export const choosesPicture = (mosaic: MosaicChoice | undefined) =>
  Boolean(mosaic?.externalId || mosaic?.loadFirstSubStream)

const findMosaicProgram = async (externalId: string) => {
  const mosaic = await findProgramByExternalId(externalId)
  if (!mosaic) console.error(`mosaicProgramExternalId ${externalId} is incorrect`)
  return mosaic
}

/**
 * Pairs a prepared channel with its mosaic, or a mosaic with the chosen picture. Undefined when the guide's references
 * are wrong.
 * @param setup Prepares a further channel.
 */
export const resolveLinearMosaic = async (
  linear: Linear,
  choice: MosaicChoice | undefined,
  setup: (linear: Linear, keepMosaicProgram: boolean) => Promise<Linear>,
): Promise<Streams<Linear> | undefined> => {
  const program = linear.currentProgram?.data
  if (!program) return { asset: linear }

  const setupMosaicChannel = async (id: number | undefined) => {
    const channel = await findLinearById(id)
    // Keep the mosaic programme: a cached record already has a `permanentProgram`, which would take its place.
    return channel ? setup(channel, true) : linear
  }

  if (isMosaicProgram(program) && choosesPicture(choice)) {
    const externalId = choice?.loadFirstSubStream
      ? program.mosaicInfo.mosaicChannelsInfo?.[0]?.channelExternalId
      : choice?.externalId
    if (!externalId) {
      console.error(`Program id=${program.id} has incorrect mosaicChannelsInfo`)
      return undefined
    }
    const picture = await findPlayableByExternalId(externalId)
    const subAsset = await setup(assertPresence(picture instanceof Linear ? picture : undefined), false)
    return { asset: await setupMosaicChannel(program.linearAssetId), subAsset }
  }

  const [mosaicId] = findMosaicIds([program])
  if (!mosaicId) return { asset: linear }
  const mosaic = await findMosaicProgram(mosaicId)
  return mosaic && { asset: await setupMosaicChannel(mosaic.linearId), subAsset: linear }
}

/** The same for a programme. The picture comes back with its playout data, the mosaic without. */
export const resolveProgramMosaic = async (
  program: Program,
  choice: MosaicChoice | undefined,
  type: PlayoutStoreV2Type,
): Promise<Streams<Program>> => {
  if (isMosaicProgram(program.data) && choice?.externalId) {
    const picture = assertPresence(await findProgramByExternalId(choice.externalId))
    return { asset: program, subAsset: await addDataToPlayoutProgram(picture, type) }
  }
  const [mosaicId] = findMosaicIds([program.data])
  if (!mosaicId) return { asset: program }
  const [mosaic] = await Promise.all([findMosaicProgram(mosaicId), addDataToPlayoutProgram(program, type)])
  return { asset: mosaic ?? program, subAsset: program }
}
