import { addMiddleware, analyticsEvents, createReadRepeater, limitRequests, serviceReturn } from '@integration'
import { useLayoutEffect } from 'react'
import { type Observable, tap } from 'rxjs'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { watchConnection } from './checkConnection'
import { connectivityStore } from './connectivityStore'

export const updateBackendConnectivityMiddleware = <Reply>(replies: Observable<Reply>): Observable<Reply> =>
  replies.pipe(
    tap(() => {
      connectivityStore.setBackendConnectivity(analyticsEvents.Connectivity.online)
      serviceReturn.noteAnswer()
    }),
  )

/** Keeps `connectivityStore` current. */
export const useAppConnectivity = (): void => {
  // A layout effect, so that the middlewares see the first request of the start-up.
  useLayoutEffect(() => addMiddleware(limitRequests), [])
  useLayoutEffect(() => addMiddleware(createReadRepeater()), [])
  useLayoutEffect(() => addMiddleware(() => updateBackendConnectivityMiddleware), [])
  useRunOnMount(watchConnection)
}
