import { reconnectPause, serviceReturn } from '@integration'
import { useEffect } from 'react'
import { sleep } from '@/localization/time'
import { goOnAfterOutage } from './repeatFailedCalls'

/** While a view says that there is no connection, looks whether the service is back, and goes on once it is. */
export const useOfflineRecovery = (isOn = true): void =>
  useEffect(() => {
    let isShown = isOn
    const recover = async () => {
      for (let tries = 1; isShown; tries++) {
        await sleep(reconnectPause(tries))
        await serviceReturn.whenBack()
        if (isShown && (await goOnAfterOutage())) return
      }
    }
    void recover()
    return () => {
      isShown = false
    }
  }, [isOn])
