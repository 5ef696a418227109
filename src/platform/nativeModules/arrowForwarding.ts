import { keyRouting } from './keyRouting'
import { QelAndroidLibrary } from './QelAndroidLibrary'

export type Axis = 'horizontal' | 'vertical'

const listeners = new Set<() => void>()

/** While forwarding is on, the arrows of the axis reach the key service only and don't move the platform's focus. */
export const setArrowForwarding = (axis: Axis, isOn: boolean): void => {
  if (axis === 'horizontal') {
    keyRouting.isHorizontalForApp = isOn
    QelAndroidLibrary?.[isOn ? 'enableJsHorizontalKeyEvent' : 'disableJsHorizontalKeyEvent']()
  } else {
    keyRouting.isVerticalForApp = isOn
    QelAndroidLibrary?.[isOn ? 'enableJsVerticalKeyEvent' : 'disableJsVerticalKeyEvent']()
  }
  for (const listener of listeners) listener()
}

export const onArrowForwardingChange = (listener: () => void): void => void listeners.add(listener)
