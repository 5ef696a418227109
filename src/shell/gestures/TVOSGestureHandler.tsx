import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react'
import { rcu } from '@/focus/keys/rcu'
import { isTVOS } from '@/platform/device'
import { PanArea } from '@/platform/gestures/PanArea'
import { createPanTranslator } from './createPanTranslator'

/** Lets the touch surface of the Apple TV remote move lists, which listen to arrow keys. */
export const TVOSGestureHandler = ({ children }: PropsWithChildren) => {
  const [{ onMove, onEnd, stop }] = useState(() => createPanTranslator(key => rcu.keyEventEmitterUp.fireEvent(key)))
  useEffect(() => stop, [stop])
  return (
    <PanArea onMove={onMove} onEnd={onEnd}>
      {children}
    </PanArea>
  )
}

/** Use it inside the gesture root: the gesture library refuses a detector outside of it. */
export const wrapWithTVOSGestureHandlerIfNeeded = (child: ReactNode): ReactNode =>
  isTVOS ? <TVOSGestureHandler>{child}</TVOSGestureHandler> : child
