import { LatestCall } from '@integration'
import { reaction } from 'mobx'
import { isInternetReachable } from '@/environment/isInternetReachable'
import { logger } from '@/logging/logger'
import { network } from '@/platform/network/network'
import { connectivityStore } from './connectivityStore'

const RECHECK_MS = 7000

const checks = new LatestCall()

export const updateAppConnectivity = (isReachable: boolean | null | undefined): void => {
  connectivityStore.setIsConnectedToNetwork(isReachable ?? false)
  logger.log(`Device is ${isReachable ? 'connected' : 'not connected'} to network`, { category: 'CONNECTIVITY' })
}

/** For whoever suspects that the connection is gone: asks, and tells everybody through `connectivityStore`. */
export const checkConnection = async (): Promise<boolean> => {
  const isLatest = checks.begin()
  const isReachable = await isInternetReachable()
  if (isLatest()) updateAppConnectivity(isReachable)
  return isReachable
}

/** Keeps `connectivityStore.isConnectedToNetwork` current, until the returned function is called. */
export const watchConnection = (): (() => void) => {
  let recheck: ReturnType<typeof setInterval> | undefined
  const stopListening = network.onChange(checkConnection)
  const stopRechecking = reaction(
    () => connectivityStore.isConnectedToNetwork,
    isConnected => {
      clearInterval(recheck)
      // No event tells when the service answers again.
      if (!isConnected) recheck = setInterval(checkConnection, RECHECK_MS)
    },
    { fireImmediately: true },
  )
  void checkConnection()
  return () => {
    stopListening()
    stopRechecking()
    checks.dropPending()
    clearInterval(recheck)
  }
}
