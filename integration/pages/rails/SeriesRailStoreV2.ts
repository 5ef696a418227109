import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { CollectionRailStoreV2 } from './CollectionRailStoreV2'

/** A catch-up collection with one card for each series. */
export class SeriesRailStoreV2 extends CollectionRailStoreV2 {
  override subtype: string = UIDAPresentationTypeEnum.series_catch_up
  override groupBy = 'SeriesID'
  override _removeInvisible = false
}
