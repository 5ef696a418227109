import { useEffect } from 'react'
import { reconnectPause } from '../../../environment/reconnectPause'
import { recoverFromOffline } from '../../../errors/repeatFailedCalls'

/** While the message about a lost connection shows, asks the service whether it is back. */
export const useOfflineRecovery = (): void =>
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let checks = 0
    const checkLater = () => {
      timer = setTimeout(check, reconnectPause(++checks))
    }
    const check = async () => {
      await recoverFromOffline()
      if (timer !== undefined) checkLater()
    }
    checkLater()
    return () => {
      clearTimeout(timer)
      timer = undefined
    }
  }, [])
