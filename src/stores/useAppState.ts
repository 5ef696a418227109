import { AppState } from 'react-native'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { logger } from '@/logging/logger'
import { appStateStore } from './appStateStore'

/** Feeds the changes between foreground and background into `appStateStore`. */
export const useAppState = (): void =>
  useRunOnMount(() => {
    const subscription = AppState.addEventListener('change', state => {
      appStateStore.setAppState(state)
      logger.log(`App state changed to ${state}`, { category: 'APP_STATE' })
    })
    return () => subscription.remove()
  })
