import { type ComponentType, useEffect, useState } from 'react'
import { fontsLoaded } from '@/platform/fonts'
import { afterLaunchPicture } from '@/platform/launchPicture'
import { setUncaughtErrorHandler } from '@/platform/uncaughtErrors'
import { LaunchFailure } from './LaunchFailure'
import { SplashPicture } from './splash/SplashPicture'

/**
 * Shows the splash's picture before the rest of the program is evaluated, which takes a weak box seconds.
 * Import nothing here that leads to the integration layer.
 */
export const Launch = () => {
  const [App, setApp] = useState<ComponentType>()
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    // Until the application is there to show them itself.
    setUncaughtErrorHandler((_error, isFatal) => isFatal && setHasFailed(true))
    return afterLaunchPicture(() => {
      const root: typeof import('../App') = require('../App')
      void fontsLoaded.then(() => setApp(() => root.App))
    })
  }, [])

  if (App) return <App />
  return hasFailed ? <LaunchFailure /> : <SplashPicture />
}
