import { navigateToHomePage } from '../../navigation/navigateToHomePage'
import { runWithParentalCheck } from '../../parental/runWithParentalCheck'
import { sessionStore } from '../../parental/sessionStore'
import { playerStore } from '../PlayerStore'
import { conditionFullScreenAssetRestricted, isPlayerAssetRestricted } from '../playerRestriction'
import { restorePlayback } from './reloadPlayerWithExistingAsset'

/** Back in the foreground an entered PIN no longer counts. In the inline player a restricted asset stays stopped. */
export const onAppActive = (): void => {
  if (!playerStore.asset) return
  sessionStore.resetAgeRestriction()
  runWithParentalCheck({
    runOnCondition: conditionFullScreenAssetRestricted,
    onBackPressed: navigateToHomePage,
    onParentalCheckEnd: () => {
      if (!isPlayerAssetRestricted()) restorePlayback()
    },
  })
}
