import { useEffect, useState } from 'react'
import type { ErrorType } from '@/errors/ErrorType'
import { useLatest } from '@/hooks/useLatest'

export const FADE_OUT_MS = 500

export interface FlashTiming {
  /** A change restarts the display time, also during the fade. */
  errorType: ErrorType
  /** Milliseconds until the fade starts; null keeps the flash. */
  displayDuration: number | null
  /** The flash has faded out or was closed. */
  onCompleted: () => void
}

export const useErrorFlash = (timing: FlashTiming) => {
  const { errorType } = timing
  const latest = useLatest(timing)
  const [fadingType, setFadingType] = useState<ErrorType>()

  useEffect(() => {
    const { displayDuration } = latest.current
    if (displayDuration === null) return
    let timer = setTimeout(() => {
      setFadingType(errorType)
      timer = setTimeout(() => latest.current.onCompleted(), FADE_OUT_MS)
    }, displayDuration)
    return () => {
      clearTimeout(timer)
      setFadingType(undefined)
    }
  }, [errorType, latest])

  return { isFading: fadingType === errorType }
}
