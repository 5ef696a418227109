import { Linear, UIDAPresentationTypeEnum } from '@integration'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { isMobile } from '@/platform/device'
import { goToMosaicScreen } from '@/player/goToMosaicScreen'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { isProgramLiveMosaic } from '@/programmes/mosaic'
import type { PressedItem } from './useOnPress'

/** Opens a live mosaic, plays a channel of the household, or shows what another channel has on. */
export const onItemPressedAction = ({ item, card }: Pick<PressedItem, 'item' | 'card'>): void => {
  if (!(item instanceof Linear)) return
  const program = item.currentProgram
  // Phones and tablets have no mosaic screen: there the channel plays like any other.
  if (!isMobile && program && isProgramLiveMosaic(program)) goToMosaicScreen(program.data.linearAssetId ?? item.id)
  else if (card.isPurchased) navigateToPlayerScreen({ asset: item })
  else if (program)
    goToDetailsScreen({ initialAsset: program, restrictedBy: item, context: UIDAPresentationTypeEnum.hero })
}
