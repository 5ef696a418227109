import { deviceEvents } from './deviceEvents'
import { performanceAnalytics } from './performanceAnalytics'
import { playbackEvents } from './playbackEvents'

export const analyticsService = {
  /** Call after the player's set-up, which removes all listeners of its events. Returns the function that stops all. */
  init(): () => void {
    const stops = [deviceEvents.init(), playbackEvents.init(), performanceAnalytics.init()]
    return () => {
      for (const stop of stops) stop()
    }
  },
}
