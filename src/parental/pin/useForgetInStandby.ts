import { reaction } from 'mobx'
import { useEffect } from 'react'
import { appStateStore } from '@/stores/appStateStore'

/** Somebody else may come back: digits that were typed before standby must not count. `forget` stays the same. */
export const useForgetInStandby = (forget: () => void): void =>
  useEffect(
    () =>
      reaction(
        () => appStateStore.appState === 'background',
        isAway => isAway && forget(),
      ),
    [forget],
  )
