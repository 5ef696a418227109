import {
  RevudaAggregationCountFilter,
  RevudaLiveAsset,
  RevudaMediaAsset,
  RevudaProgramAsset,
  RevudaRecordingAsset,
} from '../../../service-client/types/assets'
import { RevudaDetachedResponseProfile, RevudaOnDemandResponseProfile } from '../../../service-client/types/requests'

/** The asset classes that replies are decoded into. */
export const ASSET_ACCEPTED_TYPES = [RevudaMediaAsset, RevudaLiveAsset, RevudaProgramAsset, RevudaRecordingAsset]

/** Requests only the fields that a card shows. */
export const ASSET_GROUP_BY_RETRIEVED_PROPERTIES =
  'assetId, assetType, duration, finishedWatching, position, watchedDate, mediaFiles,description,objectType,name,id,images,tags,metas,epgChannelId,enableCatchUp,enableCdvr,enableStartOver,enableTrickPlay,linearAssetId,type,updateDate,externalId,epgId,endDate,createDate,crid,startDate'

const countGroups = (retrievedProperties?: string) =>
  new RevudaOnDemandResponseProfile({
    relatedProfiles: [
      new RevudaDetachedResponseProfile({ name: 'group_result', filter: new RevudaAggregationCountFilter() }),
    ],
    retrievedProperties,
  })

/** Each asset comes with the number of assets in its group, as `relatedObjects.group_result.totalCount`. */
export const groupProfile = (trim: boolean) => countGroups(trim ? ASSET_GROUP_BY_RETRIEVED_PROPERTIES : undefined)

export const trimmedProfile = () =>
  new RevudaOnDemandResponseProfile({ retrievedProperties: ASSET_GROUP_BY_RETRIEVED_PROPERTIES })

/** Requests only each asset's id and the size of its group. */
export const idsProfile = () => countGroups('id')
