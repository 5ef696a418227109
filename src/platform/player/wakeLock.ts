import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { logger } from '@/logging/logger'

const TAG = 'player'

export const setWakeLock = (isHeld: boolean): void => {
  const change = isHeld ? activateKeepAwakeAsync(TAG) : deactivateKeepAwake(TAG)
  // Android refuses while the application has no activity, and then there is no screen to keep on.
  change.catch(() => logger.log('The wake lock could not be changed', { category: 'PLAYER' }))
}
