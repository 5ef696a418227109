import { reaction } from 'mobx'
import { appStore } from '../../../integration'
import { useRunOnMount } from '../../hooks/useRunOnMount'
import { appStateStore } from '../../stores/appStateStore'
import { connectivityStore } from '../../stores/connectivityStore'

/** What failed to load is asked for again when the viewer or the network comes back. */
export const useMissingLoads = (): void =>
  useRunOnMount(() =>
    reaction(
      () => appStateStore.isInFront && connectivityStore.isConnectedToNetwork,
      isBack => isBack && void appStore.missingLoads.retryAll(),
    ),
  )
