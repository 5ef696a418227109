import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { isTVOS } from '@/platform/device'
import { onTVEvent } from '@/platform/tvEvents'

type DirectionHandlers = Partial<Record<`handle${'Right' | 'Left' | 'Up' | 'Down'}Focus`, () => void>>

const HANDLER_NAMES: Record<string, keyof DirectionHandlers> = {
  right: 'handleRightFocus',
  left: 'handleLeftFocus',
  up: 'handleUpFocus',
  down: 'handleDownFocus',
}

/** Apple TV only. The first event is skipped: it is the end of the press that mounted the view. */
export const useTVOSFocusHelper = (handlers: DirectionHandlers): void => {
  const latest = useLatest(handlers)
  useEffect(() => {
    if (!isTVOS) return
    let hasSeenEvent = false
    return onTVEvent(eventType => {
      const name = HANDLER_NAMES[eventType]
      if (hasSeenEvent && name) latest.current[name]?.()
      hasSeenEvent = true
    })
  }, [latest])
}
