import { concatMap, EMPTY, from, type Observable, switchMap } from 'rxjs'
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
 * Remembers that the viewer likes what shares a tag with the programme. Gives nothing, and asks nothing, for a
 * programme without such tags; gives a failure as the stream's value.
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
  /** The tags that tell the viewer's taste. */
  recommendationFields: readonly string[]
  /** Media type numbers. */
  typeArr: readonly (number | string)[]
  /** How much of the watch history counts. */
  suggestedCalculationByLastXItems?: number
}

/** Remembers what the viewer has watched lately, one programme after another. One that fails is left out. */
export const addFullPersonalList = ({
  partnerListId,
  recommendationFields,
  typeArr,
  suggestedCalculationByLastXItems,
}: RecommendationSettings): Observable<RevudaPersonalList | Error> =>
  getAssetHistoryList({ pageSize: suggestedCalculationByLastXItems, typeIn: typeArr.join(',') }).pipe(
    switchMap(history => {
      if (history instanceof Error) throw history
      // Without any entry the query for their assets would find the whole catalogue.
      return history.objects.length ? getMediaAssetsByAssetHistory(history.objects) : EMPTY
    }),
    switchMap(({ objects }) => from(objects)),
    concatMap(asset => addPersonalList(assetToProgram(asset), recommendationFields, partnerListId) ?? EMPTY),
  )

interface ChosenAsset {
  /** The operator's number; 0 for a programme. */
  assetType: number
  assetId: number | string
  partnerListType: number
}

/** Remembers what the viewer chose in a search. Gives a failure as its value. */
export const addToPersonalList = ({ assetType, assetId, partnerListType }: ChosenAsset): Reply => {
  const field = Number(assetType) === 0 ? 'epg_id' : 'media_id'
  return addEntry(`Chosen_Search_Item_${Number(assetId)}`, `${field}='${quote(assetId)}'`, partnerListType)
}
