import type { Playable } from '@integration'
import { DetailsContexts } from '@/details/DetailsRoute'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { getMosaicProgram } from '@/programmes/mosaic'

/** Opens the details over the player; for a channel, those of its current programme. */
export const onInfoButtonPress = (asset: Playable | undefined): void => {
  const program = getMosaicProgram(asset)
  if (program) goToDetailsScreen({ initialAsset: program, context: DetailsContexts.player, pushToStack: true })
}
