import { runInAction } from 'mobx'
import { ONE_SECOND_MILLISECONDS, sleep } from '@/localization/time'
import { checkConnection } from '@/stores/checkConnection'
import { isWaitingForNetwork } from '../splash/isWaitingForNetwork'
import { SPLASH_MAXIMAL_DISPLAY_TIME } from '../splash/splashTimes'

const PAUSE_MS = 7 * ONE_SECOND_MILLISECONDS
const TRIES = Math.ceil(SPLASH_MAXIMAL_DISPLAY_TIME / PAUSE_MS)

/** A box is often up before its network. Waits for it as long as the splash shows, and never fails. */
export const connectivityCheckWithRetry = async (check = checkConnection): Promise<void> => {
  for (let remaining = TRIES; remaining > 0; remaining--) {
    if (await check().catch(() => false)) break
    runInAction(() => isWaitingForNetwork.set(true))
    await sleep(PAUSE_MS)
  }
  runInAction(() => isWaitingForNetwork.set(false))
}
