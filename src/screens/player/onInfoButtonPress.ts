import type { Playable } from '../../../integration'
import { DetailsContexts } from '../../details/DetailsRoute'
import { goToDetailsScreen } from '../../details/entry/goToDetailsScreen'
import { getMosaicProgram } from '../../details/predicates/mosaic'
import { logger } from '../../logging/logger'
import { conditionAssetRestricted } from '../../parental/conditionAssetRestricted'
import { runWithParentalCheck } from '../../parental/runWithParentalCheck'

/** Opens the details over the player; for a channel, those of its current programme. */
export const onInfoButtonPress = (asset: Playable | undefined): void => {
  const program = getMosaicProgram(asset)
  if (!program) return
  runWithParentalCheck({
    runOnCondition: () => {
      logger.log('condition check [onInfoButtonPress]', { category: 'PARENTAL_CHECK' })
      return conditionAssetRestricted(program)
    },
    onParentalCheckEnd: () =>
      goToDetailsScreen({ initialAsset: program, context: DetailsContexts.player, pushToStack: true }),
  })
}
