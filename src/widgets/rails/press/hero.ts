import { Linear, UIDAPresentationTypeEnum } from '../../../../integration'
import { isProgramLiveMosaic } from '../../../details/predicates/mosaic'
import { goToMosaicScreen } from '../../../player/goToMosaicScreen'
import { navigateToPlayerScreen } from '../../../player/navigateToPlayerScreen'
import { openDetails } from './openDetails'
import type { PressedItem } from './useOnPress'

/** Opens a live mosaic, plays a channel of the household, or shows what another channel has on. */
export const onItemPressedAction = ({ item, card }: Pick<PressedItem, 'item' | 'card'>): void => {
  if (!(item instanceof Linear)) return
  const program = item.currentProgram
  if (program && isProgramLiveMosaic(program)) goToMosaicScreen(program.data.linearAssetId ?? item.id)
  else if (card.isPurchased) navigateToPlayerScreen({ asset: item })
  else if (program) openDetails(item, { initialAsset: program, context: UIDAPresentationTypeEnum.hero })
}
