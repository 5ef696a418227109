import { ContinueRailStoreV2, isEntity, VodAsset } from '../../../../integration'
import { navigateToPlayerScreen } from '../../../player/navigateToPlayerScreen'
import { openDetails } from './openDetails'
import type { PressedItem } from './useOnPress'

/** Resumes at the bookmark; the player runs its own parental check. */
export const onItemPressedAction = ({ item, railStore }: PressedItem): void => {
  if (!isEntity(item)) return
  if (railStore instanceof ContinueRailStoreV2 && railStore.useSuppress && item instanceof VodAsset)
    openDetails(item, { initialAsset: item, context: railStore.subtype })
  else navigateToPlayerScreen({ asset: item, startPosition: { type: 'BOOKMARK' } })
}
