import { appStore, lookAtViewerData, serviceReturn } from '@integration'
import { reaction } from 'mobx'
import { isServiceAway } from '@/errors/isServiceAway'
import { ONE_HOUR_MILLISECONDS, ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { navigationServices } from '@/navigation/navigationServices'
import { isTV } from '@/platform/device'
import { appStateStore } from '@/stores/appStateStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { lookStore } from '@/stores/lookStore'
import { lostPictures } from '@/ui/images/LostPictures'

/** A parent who lowers the age limit elsewhere waits for what plays here to ask for the PIN. */
const AGE_LIMIT_PAUSE_MS = 4 * ONE_MINUTE_MILLISECONDS
/** All boxes of a region get their network back in the same second. */
const LONGEST_SPREAD_MS = ONE_MINUTE_MILLISECONDS

const isInFrontAndOnline = () => appStateStore.isInFront && connectivityStore.isConnectedToNetwork

const lookAtSharedData = () => appStore.isReady && isInFrontAndOnline() && lookAtViewerData()

/** Another device may have lowered the age limit for what plays here. */
const lookAtAgeLimit = () => appStore.isReady && isInFrontAndOnline() && lookAtViewerData(['viewer'])

/** Somebody waits for what is missing. Once a service that was away answers, all of it is asked for. */
const catchUp = () => {
  lostPictures.look()
  if (isServiceAway()) void serviceReturn.look()
  else void appStore.missingLoads.retryAll()
}

const look = () => {
  if (!isInFrontAndOnline()) return
  catchUp()
  lookAtSharedData()
  lookStore.look()
}

const lookIfAttended = () => (lookStore.isUnattended ? lookAtAgeLimit() : look())

/** Again and again, after pauses with some chance in them: a power cut starts all boxes in the same minute. */
const repeat = (run: () => unknown, pauseMs: number) => {
  let timer: ReturnType<typeof setTimeout>
  const wait = () => {
    timer = setTimeout(
      () => {
        wait()
        run()
      },
      pauseMs * (0.8 + 0.4 * Math.random()),
    )
  }
  wait()
  return () => clearTimeout(timer)
}

/**
 * The one place that knows when somebody looks at loaded data anew: when the viewer or the network comes back, when a
 * page opens and, for a box that never sleeps, about hourly. Returns the disposer.
 */
export const keepDataCurrent = (): (() => void) => {
  let afterCut: ReturnType<typeof setTimeout> | undefined
  /** The first report of the network is no return: a start loads everything by itself. */
  let wasCut = false

  const stops = [
    repeat(() => {
      if (isTV) lookStore.checkAttendance()
      lookIfAttended()
    }, ONE_HOUR_MILLISECONDS),
    repeat(() => lookStore.isUnattended || lookAtAgeLimit(), AGE_LIMIT_PAUSE_MS),
    reaction(
      () => appStateStore.isInFront,
      isBack => isBack && look(),
    ),
    reaction(
      () => connectivityStore.isConnectedToNetwork,
      isBack => {
        clearTimeout(afterCut)
        wasCut ||= !isBack
        if (!isBack || !appStateStore.isInFront) return
        if (!lookStore.isUnattended) catchUp()
        // The rest is only old. It is on the screen, and a page that opens asks for it at once.
        if (wasCut) afterCut = setTimeout(lookIfAttended, LONGEST_SPREAD_MS * Math.random())
      },
    ),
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
  return () => {
    clearTimeout(afterCut)
    for (const stop of stops) stop()
  }
}
