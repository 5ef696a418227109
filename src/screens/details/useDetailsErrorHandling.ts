import { appStore } from '@integration'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { onProviderAppOpeningError } from '@/details/providers/openProviderApp'

const NO_PROVIDER_LINK = 'Content is not supported'

/** Says so when a title's provider has no link to open. */
export const useDetailsErrorHandling = (): void =>
  useEffect(
    () =>
      reaction(
        () => appStore.apiError,
        errors => {
          const isLinkMissing = [...(errors?.values() ?? [])].some(({ message }) => message === NO_PROVIDER_LINK)
          if (isLinkMissing) onProviderAppOpeningError()
        },
      ),
    [],
  )
