import { isTVOS } from '@/platform/device'
import { onArrowForwardingChange } from '@/platform/nativeModules/arrowForwarding'
import { keyRouting } from '@/platform/nativeModules/keyRouting'
import type { FocusHostView } from './FocusPort'

// Apple TV can't keep arrows from its focus engine. Instead, the focused view traps the focus along a forwarded axis.

let focused: FocusHostView | undefined
let isTrapping = false

const setTrap = (horizontal: boolean, vertical: boolean): void => {
  if (!focused || !(horizontal || vertical || isTrapping)) return
  isTrapping = horizontal || vertical
  focused.setNativeProps({
    trapFocusLeft: horizontal,
    trapFocusRight: horizontal,
    trapFocusUp: vertical,
    trapFocusDown: vertical,
  })
}

const followForwarding = (): void => setTrap(keyRouting.isHorizontalForApp, keyRouting.isVerticalForApp)

onArrowForwardingChange(followForwarding)

export const moveArrowTrapTo = (view: FocusHostView | null): void => {
  if (!isTVOS) return
  setTrap(false, false)
  focused = view ?? undefined
  followForwarding()
}
