import { reaction } from 'mobx'
import { useEffect } from 'react'
import { appStore } from '../../../integration'
import { onProviderAppOpeningError } from '../../details/providers/openProviderApp'

const NO_PROVIDER_LINK = 'Content is not supported'

/** Details offer no retry: a failed call is cancelled at once, and the screen keeps what it shows. */
export const useDetailsErrorHandling = (): void =>
  useEffect(
    () =>
      reaction(
        () => appStore.apiError,
        errors => {
          const [error] = errors?.values() ?? []
          if (error?.message === NO_PROVIDER_LINK) onProviderAppOpeningError()
          error?.onCancel()
        },
      ),
    [],
  )
