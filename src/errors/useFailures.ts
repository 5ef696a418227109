import { type ApiErrorEntry, appStore } from '@integration'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'

/** No global error is drawn over the sign-in screens, so they report with a banner. */
export const showFailure = (): void => errorStore.addError({ type: ErrorType.ActionCanNotBeCompleted })

/** While the view is mounted, cancels the failed store calls that it recognises by name, and calls back. */
export const useFailures = (
  isOwn: (actionName: string) => boolean,
  onFailure: (failure: ApiErrorEntry) => void,
): void => {
  const latest = useLatest({ isOwn, onFailure })
  useEffect(
    () =>
      reaction(
        () => appStore.apiError,
        (failures, earlier) => {
          const failure = [...(failures?.values() ?? [])].find(
            ({ id, actionName }) => !earlier?.has(id) && latest.current.isOwn(actionName),
          )
          if (!failure) return
          failure.onCancel()
          latest.current.onFailure(failure)
        },
      ),
    [latest],
  )
}
