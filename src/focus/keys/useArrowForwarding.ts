import { useEffect, useMemo } from 'react'
import { type Axis, setArrowForwarding } from '@/platform/nativeModules/arrowForwarding'
import { runningNavigation } from '@/stores/runningNavigation'

const createArrowForwarding = (axis: Axis) => {
  let stopListening: (() => void) | undefined

  const stop = (): void => {
    if (!stopListening) return
    stopListening()
    stopListening = undefined
    setArrowForwarding(axis, false)
  }

  const start = (): void => {
    stop()
    const route = runningNavigation.getCurrentRoute()?.key
    setArrowForwarding(axis, true)
    // Every change of the navigation switches forwarding off, also one that leaves this view in front.
    const remove = runningNavigation.onScreenChange(() => {
      if (runningNavigation.getCurrentRoute()?.key === route) setArrowForwarding(axis, true)
    })
    stopListening = () => remove?.()
  }

  return { start, stop }
}

/**
 * For views that move a selection of their own: between `start` and `stop` the arrows of the axis reach the key
 * service alone and leave the focus where it is.
 */
export const useArrowForwarding = (axis: Axis) => {
  const forwarding = useMemo(() => createArrowForwarding(axis), [axis])
  useEffect(() => forwarding.stop, [forwarding])
  return forwarding
}
