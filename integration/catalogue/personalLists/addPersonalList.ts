import { concatMap, EMPTY, from, map, type Observable, switchMap } from 'rxjs'
import type { RevudaAsset } from '../../../service-client'
import { PersonalListAddAction } from '../../../service-client/actions/personallist'
import { RevudaPersonalList } from '../../../service-client/types/viewer'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { revudaClient } from '../../foundation/client/revudaClient'
import type { PlainTags } from '../../foundation/metadata/plainMetadata'
import { matchEach } from '../../foundation/wsql/matchEach'
import { quote } from '../../foundation/wsql/quote'
import { getAssetHistoryList } from '../assets/getAssetHistory'
import { getMediaAssetsByAssetHistory } from '../assets/getMediaAssetsByAssetHistory'
import { assetToProgram } from './lightProgram'

type Reply = Observable<RevudaPersonalList | Error>

const addEntry = (name: string, wsql: string, partnerListType: number): Reply =>
  revudaClient()
    .request(new PersonalListAddAction({ personalList: new RevudaPersonalList({ name, wsql, partnerListType }) }))
    .pipe(failureAsValue())

/**
 * Adds an entry whose query matches assets that share a tag with the programme. Returns undefined, without a request,
 * when the programme has none of the tags. Emits a failure as an `Error` value.
 */
export const addPersonalList = (
  { id, tags }: { id: number; tags: PlainTags },
  recommendationFields: readonly string[],
  partnerListType: number,
): Reply | undefined => {
  const clauses = recommendationFields
    .map(field => matchEach(`${field}=`, tags[field] ?? []))
    .filter(Boolean)
    .join(' ')
  return clauses ? addEntry(`saved_recomendation_item_${id}`, `(or ${clauses})`, partnerListType) : undefined
}

interface RecommendationSettings {
  partnerListId: number
  /** Names of the tags that recommendations are based on. */
  recommendationFields: readonly string[]
  /** Media type numbers. */
  typeArr: readonly (number | string)[]
  /** How many of the latest watch-history items to use. */
  suggestedCalculationByLastXItems?: number
}

/** The assets of the latest entries of the watch history. */
export const getLastWatchedAssets = ({ typeArr, suggestedCalculationByLastXItems }: RecommendationSettings) =>
  getAssetHistoryList({ pageSize: suggestedCalculationByLastXItems, typeIn: typeArr.join(',') }).pipe(
    switchMap(history => {
      if (history instanceof Error) throw history
      // Without any entry the query for their assets would find the whole catalogue.
      return history.objects.length ? getMediaAssetsByAssetHistory(history.objects) : EMPTY
    }),
    map(({ objects }) => objects),
  )

/** Adds an entry for each asset, one after another. A failed entry doesn't stop the others. */
export const addInterests = (assets: readonly RevudaAsset[], settings: RecommendationSettings): Reply =>
  from(assets).pipe(
    concatMap(
      asset => addPersonalList(assetToProgram(asset), settings.recommendationFields, settings.partnerListId) ?? EMPTY,
    ),
  )

/** Adds an entry for each recently watched asset. */
export const addFullPersonalList = (settings: RecommendationSettings): Reply =>
  getLastWatchedAssets(settings).pipe(switchMap(assets => addInterests(assets, settings)))

interface ChosenAsset {
  /** The media type number; 0 for a programme. */
  assetType: number
  assetId: number | string
  partnerListType: number
}

/** Adds an entry for a search result that the viewer opened. Emits a failure as an `Error` value. */
export const addToPersonalList = ({ assetType, assetId, partnerListType }: ChosenAsset): Reply => {
  const field = Number(assetType) === 0 ? 'epg_id' : 'media_id'
  return addEntry(`Chosen_Search_Item_${Number(assetId)}`, `${field}='${quote(assetId)}'`, partnerListType)
}
