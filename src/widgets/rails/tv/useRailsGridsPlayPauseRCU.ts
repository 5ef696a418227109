import { type Entity, Program } from '@integration'
import { checkProviderOpeningFlow } from '@/details/providers/checkProviderOpeningFlow'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { openOtherTitle } from '@/parental/openedScreens'
import { goToMosaicScreen } from '@/player/goToMosaicScreen'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { isPlayableAsset } from '@/programmes/assetPredicates'
import { isProgramLiveMosaic } from '@/programmes/mosaic'
import { isGone } from '@/programmes/programState'

interface Options {
  railSubtype?: string | undefined
  asset: Entity | undefined
  skip?: boolean | undefined
}

/** The play/pause key plays the focused card without opening its details. */
export const useRailsGridsPlayPauseRCU = ({ railSubtype, asset, skip }: Options): void => {
  const playCard = useStableCallback(() => {
    if (!asset || !isPlayableAsset(asset, railSubtype) || isGone(asset)) return
    const mosaicId = asset instanceof Program && isProgramLiveMosaic(asset) ? asset.data.linearAssetId : undefined
    const openAssetFallback = () =>
      openOtherTitle(() => navigateToPlayerScreen({ asset, startPosition: { type: 'BOOKMARK' } }))
    if (mosaicId) goToMosaicScreen(mosaicId)
    else checkProviderOpeningFlow({ asset, openAssetFallback })
  })
  useHandleRCU(rcuKeys.RCU_PLAY_PAUSE_KEY, playCard, { skip })
}
