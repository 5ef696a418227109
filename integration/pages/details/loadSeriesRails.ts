import { RevudaAssetType } from '../../../service-client/types/assets'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { Entity } from '../../catalogue/entities/Entity'
import { Program } from '../../catalogue/entities/Program'
import { Series } from '../../catalogue/entities/Series'
import { stores } from '../../container'
import { AdditionalMediaType, MediaType } from '../../foundation/dms/vocabulary'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { createFakeCategoryTree } from '../categoryTree/getFilteredCategoryTree'
import { RecordAdditionalRailStoreV2 } from '../rails/RecordAdditionalRailStoreV2'
import { SeriesAdditionalRailStoreV2 } from '../rails/SeriesAdditionalRailStoreV2'
import type { RootStore } from '../tree/RootStore'
import type { AssetDetailsPage } from './AssetDetailsPageStore'

export interface SeriesRails {
  seriesAdditionalRail?: SeriesAdditionalRailStoreV2
  scheduledRecordingSeriesRail?: RecordAdditionalRailStoreV2
}

/** The season to show first. Needed only once the list of seasons is there. */
type FindSeason = () => Promise<number | undefined>

interface SeasonsSource {
  node: CategoryNode
  parent?: CategoryNode
  seriesId: string
  assetType: MediaType.Episode | MediaType.Program | AdditionalMediaType.Recording
  /** The same type as queries spell it. */
  queryType: string | number
  findSeason: FindSeason
}

const loadSeasons = async ({ node, parent, seriesId, assetType, queryType, findSeason }: SeasonsSource) => {
  const rail = new SeriesAdditionalRailStoreV2(node, parent ?? createFakeCategoryTree())
  await rail.setupAssetType(assetType)
  await rail.loadSeasonList(seriesId, queryType)
  const seasonNumber = await findSeason()
  await rail.setupSeasonNumber(seasonNumber && rail.hasSeason(seasonNumber) ? seasonNumber : undefined)
  return rail
}

const loadRecordedSeries = async (
  seriesId: string,
  parent: CategoryNode | undefined,
  findSeason: FindSeason,
): Promise<SeriesRails> => {
  const node = parent?.children[0]
  if (!node) return {}
  const { Recording } = AdditionalMediaType
  const scheduledRecordingSeriesRail = new RecordAdditionalRailStoreV2(node, parent)
  const [seriesAdditionalRail] = await Promise.all([
    loadSeasons({ node, parent, seriesId, assetType: Recording, queryType: Recording, findSeason }),
    scheduledRecordingSeriesRail.setupSeriesId(seriesId),
  ])
  return { seriesAdditionalRail, scheduledRecordingSeriesRail }
}

interface DetailsContext {
  root: RootStore
  /** The template of the details that are open. */
  page: AssetDetailsPage | undefined
  isRecord?: boolean
  findSeason: FindSeason
}

/** The rails of a series' details, each with its first page. None for an asset that belongs to no series. */
export const loadSeriesRails = async (
  asset: Entity | undefined,
  { root, page, isRecord, findSeason }: DetailsContext,
): Promise<SeriesRails> => {
  if (!(asset instanceof Series || asset instanceof Program)) return {}
  const { seriesId } = asset.data
  if (!seriesId) return {}
  if (asset instanceof Series) {
    const assetType = MediaType.Episode
    const node = assertPresence(root.assetDetailsPages.getByType(assetType)).tree
    const queryType = assertPresence(stores.dmsStore.dms?.mediaTypes.Episode)
    return { seriesAdditionalRail: await loadSeasons({ node, seriesId, assetType, queryType, findSeason }) }
  }
  if (isRecord) return loadRecordedSeries(seriesId, root.seriesRecordingPageTree, findSeason)
  const node = assertPresence(page).tree
  const queryType = RevudaAssetType.epg
  return {
    seriesAdditionalRail: await loadSeasons({ node, seriesId, assetType: MediaType.Program, queryType, findSeason }),
  }
}
