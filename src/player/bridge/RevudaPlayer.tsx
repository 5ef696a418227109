import { useLayoutEffect } from 'react'
import type { ViewProps } from 'react-native'
import { RevudaPlayerView } from '@/platform/player/RevudaPlayerView'
import { relayPlayerEvents } from './relayPlayerEvents'

/** The picture on iOS and tvOS. The player's events reach the application only while it is mounted. */
export const RevudaPlayer = (props: Pick<ViewProps, 'style'>) => {
  // A layout effect, so that the relay is there before the first event of the load.
  useLayoutEffect(relayPlayerEvents, [])
  return <RevudaPlayerView {...props} />
}
