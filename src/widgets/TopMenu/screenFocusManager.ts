import { useCallback, useEffect, useState } from 'react'
import { createEventEmitter, type EventEmitter } from '@/utils/createEventEmitter'

export const FocusEventsEnum = { REQUEST_TOP_MENU_FOCUS: 'REQUEST_TOP_MENU_FOCUS' } as const

type MenuEmitter = EventEmitter<keyof typeof FocusEventsEnum>
export type FireMenuEvent = MenuEmitter['fireEvent']
export type ScreenFocusManager = Pick<MenuEmitter, 'addEventListener'>

/** The emitter through which one screen asks its top menu to take the focus. */
export const useScreenFocusManager = (): MenuEmitter => useState<MenuEmitter>(createEventEmitter)[0]

/** The two props of `TopMenu` that make it follow the screen's requests. */
export const useTopMenuFocusRequest = (screenFocusManager: ScreenFocusManager | undefined) => {
  const [requestMenuFocus, setRequestMenuFocus] = useState(false)
  const addEventListener = screenFocusManager?.addEventListener
  useEffect(
    () => addEventListener?.(FocusEventsEnum.REQUEST_TOP_MENU_FOCUS, () => setRequestMenuFocus(true)),
    [addEventListener],
  )
  const onMenuBlur = useCallback(() => setRequestMenuFocus(false), [])
  return { requestMenuFocus, onMenuBlur }
}
