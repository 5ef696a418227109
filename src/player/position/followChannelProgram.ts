import { Linear } from '@integration'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { AgeCheckResult, runWithParentalCheck } from '@/parental/runWithParentalCheck'
import { sessionStore } from '@/parental/sessionStore'
import { lockPlayer } from '../control/lockPlayer'
import { playLive } from '../control/play'
import { playRequests } from '../control/playRequests'
import { playerStore } from '../PlayerStore'
import { syncAssetMetas } from '../params/syncAssetMetas'
import { conditionFullScreenAssetRestricted, isPlayerAssetRestricted } from '../playerRestriction'
import { setTimeEventLock } from './setTimeEventLock'

const checkNewProgram = (channel: Linear): void =>
  runWithParentalCheck({
    runOnCondition: conditionFullScreenAssetRestricted,
    onParentalRequired: lockPlayer,
    onBackPressed: () => (playerStore.maxiActive ? navigationServices.goBack() : navigateToBaseScreen()),
    onParentalCheckEnd: (result, data) => {
      if (result === AgeCheckResult.Successful) {
        playLive({ id: channel.id, resetStore: false })
        return
      }
      // The inline player asks for no PIN, so it must not show the programme either.
      if (isPlayerAssetRestricted()) lockPlayer()
      if (data?.type === 'asset') sessionStore.followPlayer(data, true)
    },
  })

/** The channel has moved on to its next programme. The stream runs on, unless that programme is restricted. */
export const followChannelProgram = async (): Promise<void> => {
  const isSamePlayback = playRequests.watch()
  setTimeEventLock(true)
  await syncAssetMetas()
  if (!isSamePlayback()) return
  setTimeEventLock(false)
  const { asset } = playerStore
  if (asset instanceof Linear && asset.currentProgram) checkNewProgram(asset)
}
