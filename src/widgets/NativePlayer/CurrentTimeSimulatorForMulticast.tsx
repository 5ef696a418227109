import { getNow } from '@integration'
import { useEffect } from 'react'
import { ONE_SECOND_MILLISECONDS } from '@/localization/time'
import { handleTimeUpdateEvent } from '@/player/events/handleTimeUpdateEvent'

const reportClock = () => handleTimeUpdateEvent({ currentProgramTime: getNow(), position: 0, bufferPosition: 0 })

/** A multicast stream reports no times, so the device's clock takes their place. */
export const CurrentTimeSimulatorForMulticast = () => {
  useEffect(() => {
    reportClock()
    const timer = setInterval(reportClock, ONE_SECOND_MILLISECONDS)
    return () => clearInterval(timer)
  }, [])
  return null
}
