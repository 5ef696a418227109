/*
 * Creates and updates media assets through the all-languages client, and gives a failed request as
 * an error value. Creation and `updateAsset` make the record active first; `updateRevudaAsset`
 * skips that step.
 */
import { failureAsValue } from '../../integration'
import { AssetAddAction, AssetUpdateAction, type RevudaAsset, RevudaMediaAsset } from '../../service-client'
import { allLanguagesClient } from '../common/allLanguagesClient'
import type { FieldsOf } from '../common/FieldsOf'

export type AssetRecord = FieldsOf<typeof RevudaMediaAsset>

/** Sets `status` on the given record, too. */
export const toActiveAsset = (record: AssetRecord) => {
  record.status = true
  return new RevudaMediaAsset(record)
}

/**
 * The action is built during this call, so the caller's record changes even if nobody subscribes.
 */
export const createAsset = (record: AssetRecord) =>
  allLanguagesClient()
    .request(new AssetAddAction({ asset: toActiveAsset(record) }))
    .pipe(failureAsValue())

/** Sends the object as it is, whatever its kind and status. */
export const updateRevudaAsset = (id: number | undefined, asset: RevudaAsset) =>
  allLanguagesClient().request(new AssetUpdateAction({ id, asset })).pipe(failureAsValue())

export const updateAsset = (id: number | undefined, record: AssetRecord) => updateRevudaAsset(id, toActiveAsset(record))
