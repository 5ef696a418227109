import { type ComponentType, useEffect, useState } from 'react'
import { fontsLoaded } from '../platform/fonts'
import { afterLaunchPicture } from '../platform/launchPicture'
import { SplashPicture } from '../widgets/Splash/SplashPicture'

/**
 * Shows the splash's picture before the rest of the program is evaluated, which takes a weak box seconds.
 * Import nothing here that leads to the integration layer.
 */
export const Launch = () => {
  const [App, setApp] = useState<ComponentType>()

  useEffect(
    () =>
      afterLaunchPicture(() => {
        const root: typeof import('../App') = require('../App')
        void fontsLoaded.then(() => setApp(() => root.App))
      }),
    [],
  )

  return App ? <App /> : <SplashPicture />
}
