import { useEffect } from 'react'
import { growingPause } from '../../../../integration'
import { doesServiceAnswer } from '../../../environment/isInternetReachable'
import { recoverFromOffline } from '../../../errors/repeatFailedCalls'

const PAUSES = { firstMs: 3000, longestMs: 30_000 }

/** While the message about a lost connection shows, asks the service whether it is back. */
export const useOfflineRecovery = (): void =>
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let checks = 0
    const checkLater = () => {
      timer = setTimeout(check, growingPause(++checks, PAUSES))
    }
    const check = async () => {
      if (await doesServiceAnswer()) await recoverFromOffline()
      if (timer !== undefined) checkLater()
    }
    checkLater()
    return () => {
      clearTimeout(timer)
      timer = undefined
    }
  }, [])
