import { navigateToHomePage } from '@/pages/navigateToHomePage'
import { runWithParentalCheck } from '@/parental/runWithParentalCheck'
import { sessionStore } from '@/parental/sessionStore'
import { playerStore } from '../PlayerStore'
import { conditionFullScreenAssetRestricted, isPlayerAssetRestricted } from '../playerRestriction'
import { lockPlayer } from './lockPlayer'
import { restorePlayback } from './reloadPlayerWithExistingAsset'

/** In the inline player a restricted asset stays stopped. */
export const askForPinAndRestore = (): void =>
  runWithParentalCheck({
    runOnCondition: conditionFullScreenAssetRestricted,
    onParentalRequired: lockPlayer,
    onBackPressed: navigateToHomePage,
    onParentalCheckEnd: () => {
      if (isPlayerAssetRestricted()) lockPlayer()
      else restorePlayback()
    },
  })

/** Back in the foreground an entered PIN no longer counts. */
export const onAppActive = (): void => {
  if (!playerStore.asset) return
  sessionStore.resetAgeRestriction()
  askForPinAndRestore()
}
