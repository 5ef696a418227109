import { appStore, lookAtViewerData } from '@integration'
import { reaction } from 'mobx'
import { ONE_HOUR_MILLISECONDS } from '@/localization/time'
import { navigationServices } from '@/navigation/navigationServices'
import { isTV } from '@/platform/device'
import { appStateStore } from '@/stores/appStateStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { lookStore } from '@/stores/lookStore'

const isInFrontAndOnline = () => appStateStore.isInFront && connectivityStore.isConnectedToNetwork

const lookAtSharedData = () => appStore.isReady && isInFrontAndOnline() && lookAtViewerData()

/** Another device may have lowered the age limit for what plays here. */
const lookAtAgeLimit = () => appStore.isReady && isInFrontAndOnline() && lookAtViewerData(['viewer'])

const look = () => {
  if (!isInFrontAndOnline()) return
  void appStore.missingLoads.retryAll()
  lookAtSharedData()
  lookStore.look()
}

/**
 * The one place that knows when somebody looks at loaded data anew: when the viewer or the network comes back, when a
 * page opens and, for a box that never sleeps, about hourly. Returns the disposer.
 */
export const keepDataCurrent = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined

  const lookHourly = () => {
    // By chance, or all boxes would ask in the same minute after a power cut.
    timer = setTimeout(
      () => {
        lookHourly()
        if (isTV) lookStore.checkAttendance()
        if (lookStore.isUnattended) lookAtAgeLimit()
        else look()
      },
      ONE_HOUR_MILLISECONDS * (0.8 + 0.4 * Math.random()),
    )
  }

  const stops = [
    reaction(isInFrontAndOnline, isBack => isBack && look()),
    // The key itself comes first.
    reaction(
      () => lookStore.isUnattended,
      isUnattended => isUnattended || look(),
      { delay: 1 },
    ),
    reaction(() => {
      navigationServices.observeScreen()
      return navigationServices.getCurrentRoute()?.key
    }, lookAtSharedData),
  ]
  lookHourly()
  return () => {
    clearTimeout(timer)
    for (const stop of stops) stop()
  }
}
