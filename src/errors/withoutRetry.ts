import { reaction } from 'mobx'
import { appStore } from '../../integration'

/**
 * A failed store call waits in `appStore.apiError` until somebody retries or cancels it. Where no view offers that,
 * this ends the wait: the call that `run` makes rejects at once.
 */
export const withoutRetry = <Result>(actionNames: string[], run: () => Promise<Result>): Promise<Result> => {
  const stopWatching = reaction(
    () => appStore.apiError,
    failures => {
      for (const { id, actionName } of failures?.values() ?? [])
        if (actionNames.includes(actionName)) appStore.clearApiError(id)
    },
  )
  return run().finally(stopWatching)
}
