import { reaction } from 'mobx'
import { appStore } from '../../integration'
import { useRunOnMount } from '../hooks/useRunOnMount'
import { handleVORDALError } from './handleVORDALError'

/** Routes all pending failures of the integration layer whenever one is added or removed. */
export const useVORDALListener = (): void =>
  useRunOnMount(() =>
    reaction(
      () => appStore.apiError,
      failures => {
        for (const failure of failures?.values() ?? []) handleVORDALError(failure)
      },
    ),
  )
