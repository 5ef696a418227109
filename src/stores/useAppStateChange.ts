import { reaction } from 'mobx'
import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { appStateStore } from './appStateStore'

export interface AppStateCallbacks {
  onActive?: () => void
  onBackground?: () => void
}

/** Calls the latest callbacks when the application enters the foreground or the background. Causes no render. */
export const useAppStateChange = (callbacks: AppStateCallbacks): void => {
  const latest = useLatest(callbacks)

  useEffect(
    () =>
      reaction(
        () => appStateStore.appState,
        appState => {
          if (appState === 'active') latest.current.onActive?.()
          if (appState === 'background') latest.current.onBackground?.()
        },
      ),
    [latest],
  )
}
