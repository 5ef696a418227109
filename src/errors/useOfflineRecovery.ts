import { reconnectPause, serviceReturn } from '@integration'
import { useEffect } from 'react'
import { sleep } from '@/localization/time'
import { startAgain } from './startAgain'

/** While a view says that the start has failed, looks whether the service is back, and starts again once it is. */
export const useOfflineRecovery = (isOn: boolean): void =>
  useEffect(() => {
    let isShown = isOn
    const recover = async () => {
      for (let tries = 1; isShown; tries++) {
        await sleep(reconnectPause(tries))
        await serviceReturn.whenBack()
        if (isShown && (await startAgain())) return
      }
    }
    void recover()
    return () => {
      isShown = false
    }
  }, [isOn])
