import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaAssetReferenceType, RevudaAssetType } from '../../../service-client/types/assets'
import { getAssetByIdOrExternalId } from '../../catalogue/assets/getAssetById'
import { getMosaicProgramAssetByExternalId } from '../../catalogue/assets/getMosaicProgramAssetByExternalId'
import { getSeriesAsset } from '../../catalogue/assets/getSeriesAsset'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import type { Program } from '../../catalogue/entities/Program'
import { firstValue } from '../../foundation/client/firstValue'
import { MediaType } from '../../foundation/dms/vocabulary'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { addCurrentProgramToLinear } from '../../viewing/assembly/currentPrograms'
import { isMosaicSupported } from '../../viewing/assembly/mosaicEvents'
import { findMosaicIds } from '../../viewing/liveTv/mosaicPrograms'
import { getRecordingProgram } from '../../viewing/recordings/recordingAssets'
import type { AssetLookup } from './DetailsRequest'

const requestRecord = ({ id, externalId, type, seriesId, isRecord, isDetailsSeries = false }: AssetLookup) => {
  if (seriesId && !isRecord) return getSeriesAsset(seriesId)
  if (type !== MediaType.Program) return getAssetByIdOrExternalId({ id, externalId })
  if (!isRecord || !id)
    return getAssetByIdOrExternalId({ id, externalId, assetReferenceType: RevudaAssetReferenceType.epgInternal })
  // Without a series id the recording itself leads to its series.
  const bySeries = isDetailsSeries && Boolean(seriesId)
  const isGrouped = featureEnabler.variation('NEW_NPVR')
  return getRecordingProgram([bySeries && seriesId ? seriesId : String(id)], RevudaAssetType.epg, bySeries, isGrouped)
}

/** The asset to show; for a channel, its current programme. Undefined when the service doesn't list it. */
export const findDetailsAsset = async (lookup: AssetLookup): Promise<Entity | undefined> => {
  const found = await firstValue(requestRecord(lookup))
  // A recording that has been deleted meanwhile, as in the player: its programme may still be there.
  const isDeleted = !found && lookup.isRecord
  const programme = { ...lookup, isRecord: false, seriesId: undefined }
  const record = isDeleted ? await firstValue(requestRecord(programme)) : found
  const entity = record && creatorEntityStore(record)
  if (lookup.type !== MediaType.Linear || !(entity instanceof Linear)) return entity
  await addCurrentProgramToLinear([entity], getNow(), true)
  return entity.currentProgram
}

/** The programme that shows the whole mosaic event which this one is a part of. */
export const findMosaicAsset = async ({ data }: Program): Promise<Entity | undefined> => {
  const [externalId] = findMosaicIds([data])
  if (!externalId || !isMosaicSupported()) return undefined
  const record = await firstValue(getMosaicProgramAssetByExternalId(externalId))
  return record && creatorEntityStore(record)
}
