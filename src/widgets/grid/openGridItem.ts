import { Linear, UIDAPresentationTypeEnum } from '@integration'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { openOtherTitle } from '@/parental/openedScreens'
import { isTV } from '@/platform/device'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { isPurchasedAsset } from '@/programmes/assetPredicates'

/** Plays a channel of the household, shows what another channel has on, or opens any other item's details. */
export const openGridItem = (item: unknown, railSubtype: string | undefined): void => {
  if (!(item instanceof Linear)) goToDetailsScreen({ initialAsset: item, context: railSubtype })
  // A channel without the flag plays only on phones and tablets.
  else if (isTV ? item.isPurchased : isPurchasedAsset(item))
    openOtherTitle(() => navigateToPlayerScreen({ asset: item }))
  else
    goToDetailsScreen({
      initialAsset: item.currentProgram,
      restrictedBy: item,
      context: UIDAPresentationTypeEnum.hero,
    })
}
