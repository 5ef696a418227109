/*
 * Hands INFO and play/pause one shared set of values, so both act on the same item.
 */
import { isEntity, type RailItem } from '@integration'
import { useInfoRCU } from '../../rails/tv/useInfoRCU'
import { useRailsGridsPlayPauseRCU } from '../../rails/tv/useRailsGridsPlayPauseRCU'

interface GridRcuOptions {
  item: RailItem | undefined
  railSubtype: string | undefined
  skip: boolean
}

/** INFO and play/pause for the highlighted item. */
export const useGridRcu = ({ item, railSubtype, skip }: GridRcuOptions): void => {
  // An item that is no entity, such as one from an evicted page, counts as none.
  const keys = { asset: item && isEntity(item) ? item : undefined, railSubtype, skip }
  useInfoRCU(keys)
  useRailsGridsPlayPauseRCU(keys)
}
