import { reaction } from 'mobx'
import { appStore, lookAtViewerData } from '../../../integration'
import { ONE_HOUR_MILLISECONDS } from '../../localization/time'
import { navigationServices } from '../../navigation/navigationServices'
import { appStateStore } from '../../stores/appStateStore'
import { connectivityStore } from '../../stores/connectivityStore'
import { lookStore } from '../../stores/lookStore'

const isInFrontAndOnline = () => appStateStore.isInFront && connectivityStore.isConnectedToNetwork

const lookAtSharedData = () => appStore.isReady && isInFrontAndOnline() && lookAtViewerData()

/**
 * The one place that knows when somebody looks at loaded data anew: when the viewer or the network comes back, when a
 * page opens and, for a box that never sleeps, about hourly. Returns the disposer.
 */
export const keepDataCurrent = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined

  const look = () => {
    clearTimeout(timer)
    // By chance, or all boxes would ask in the same minute after a power cut.
    timer = setTimeout(look, ONE_HOUR_MILLISECONDS * (0.8 + 0.4 * Math.random()))
    lookAtSharedData()
    if (isInFrontAndOnline()) lookStore.look()
  }

  const stops = [
    reaction(isInFrontAndOnline, isBack => {
      if (!isBack) return
      void appStore.missingLoads.retryAll()
      look()
    }),
    reaction(() => {
      navigationServices.observeScreen()
      return navigationServices.getCurrentRoute()?.key
    }, lookAtSharedData),
  ]
  look()
  return () => {
    clearTimeout(timer)
    for (const stop of stops) stop()
  }
}
