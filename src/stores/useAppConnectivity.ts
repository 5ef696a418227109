import { useLayoutEffect } from 'react'
import { type Observable, tap } from 'rxjs'
import { addMiddleware, analyticsEvents, createReadRepeater, limitRequests } from '../../integration'
import { watchReachability } from '../environment/isInternetReachable'
import { useRunOnMount } from '../hooks/useRunOnMount'
import { logger } from '../logging/logger'
import { connectivityStore } from './connectivityStore'

export const updateAppConnectivity = (isReachable: boolean | null | undefined): void => {
  connectivityStore.setIsConnectedToNetwork(isReachable ?? false)
  logger.log(`Device is ${isReachable ? 'connected' : 'not connected'} to network`, { category: 'CONNECTIVITY' })
}

export const updateBackendConnectivityMiddleware = <Reply>(replies: Observable<Reply>): Observable<Reply> =>
  replies.pipe(tap(() => connectivityStore.setBackendConnectivity(analyticsEvents.Connectivity.online)))

/** Keeps `connectivityStore` current. */
export const useAppConnectivity = (): void => {
  // A layout effect, so that the middlewares see the first request of the start-up.
  useLayoutEffect(() => addMiddleware(limitRequests), [])
  useLayoutEffect(() => addMiddleware(createReadRepeater()), [])
  useLayoutEffect(() => addMiddleware(() => updateBackendConnectivityMiddleware), [])
  useRunOnMount(() => watchReachability(updateAppConnectivity))
}
