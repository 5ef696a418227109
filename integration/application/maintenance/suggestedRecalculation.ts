import { toArray } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import { updateDynamicData } from '../../account/user/updateDynamicData'
import { addInterests, getLastWatchedAssets } from '../../catalogue/personalLists/addPersonalList'
import { deleteAllPersonalList } from '../../catalogue/personalLists/deletePersonalList'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { DAY_MS } from '../../foundation/constants/durations'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'

/** Replaces the viewer's stored interests by those of what they watched last. */
export const suggestedRecalculation = async (
  recommendationFields: readonly string[],
  partnerListId: number,
  typeArr: readonly (number | string)[],
  suggestedCalculationByLastXItems: number,
) => {
  const settings = { recommendationFields, partnerListId, typeArr, suggestedCalculationByLastXItems }
  // First, so that a failure here leaves the old interests in place.
  const assets = (await firstValue(getLastWatchedAssets(settings))) ?? []
  await firstValue(deleteAllPersonalList({ partnerListId }).pipe(toArray()))
  await firstValue(addInterests(assets, settings).pipe(toArray()))
}

/** At most once in the operator's period, unless forced. */
export const recalculateInterestsIfDue = async (dms: DmsRecord, force: boolean) => {
  const { suggestedRecalculationPeriod: days, suggestedCalculationByLastXItems: count, savedInterestItemsList } = dms
  const key = DynamicDataTypeEnum.interestLastUpdate
  const lastUpdate = await stores.userStore.getActualFromDynamicData(key)
  const { rootStore } = stores.appStore
  if (!rootStore || !days || !count || !savedInterestItemsList) return
  if (!force && lastUpdate && Number(lastUpdate) + days * DAY_MS >= getNow()) return
  const types = [dms.mediaTypes.Program ?? 0]
  await suggestedRecalculation(rootStore.recommendationFields, savedInterestItemsList, types, count)
  await firstValue(updateDynamicData({ key, value: String(getNow()) }))
}
