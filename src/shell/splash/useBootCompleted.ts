import { useState } from 'react'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { isLauncher } from '@/platform/device'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { noop } from '@/utils/noop'

/** A launcher starts while its box is still booting; every other build starts after that. */
export const useBootCompleted = () => {
  const [bootCompleted, setBootCompleted] = useState(!isLauncher())

  useRunOnMount(() => {
    const stopListening = QelAndroidLauncherLibrary?.addListener('EventBootCompleted', () => setBootCompleted(true))
    // The answer may be older than the event.
    QelAndroidLauncherLibrary?.getBootCompleted(noop, isCompleted => isCompleted && setBootCompleted(true))
    return stopListening
  })

  return { bootCompleted }
}
