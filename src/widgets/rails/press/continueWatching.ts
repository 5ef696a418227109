/*
 * Sends a press on a continue-watching card to the details if the item is a VOD asset and its rail
 * has `useSuppress` set, and to the player otherwise.
 */
import { ContinueRailStoreV2, isEntity, VodAsset } from '@integration'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import type { PressedItem } from './useOnPress'

/** Resumes at the bookmark; the player runs its own parental check. */
export const onItemPressedAction = ({ item, railStore }: PressedItem): void => {
  // A press on anything but an entity does nothing.
  if (!isEntity(item)) return
  if (railStore instanceof ContinueRailStoreV2 && railStore.useSuppress && item instanceof VodAsset)
    goToDetailsScreen({ initialAsset: item, context: railStore.subtype })
  else navigateToPlayerScreen({ asset: item, startPosition: { type: 'BOOKMARK' } })
}
