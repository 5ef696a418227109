import { keyRouting } from './keyRouting'
import { QelAndroidLibrary } from './QelAndroidLibrary'

export type Axis = 'horizontal' | 'vertical'

const listeners = new Set<() => void>()
const isWanted: Record<Axis, boolean> = { horizontal: false, vertical: false }
let suspensions = 0

const update = (axis: Axis): void => {
  const isOn = isWanted[axis] && suspensions === 0
  if (axis === 'horizontal') {
    keyRouting.isHorizontalForApp = isOn
    QelAndroidLibrary?.[isOn ? 'enableJsHorizontalKeyEvent' : 'disableJsHorizontalKeyEvent']()
  } else {
    keyRouting.isVerticalForApp = isOn
    QelAndroidLibrary?.[isOn ? 'enableJsVerticalKeyEvent' : 'disableJsVerticalKeyEvent']()
  }
  for (const listener of listeners) listener()
}

/** While forwarding is on, the arrows of the axis reach the key service only and don't move the platform's focus. */
export const setArrowForwarding = (axis: Axis, isOn: boolean): void => {
  isWanted[axis] = isOn
  update(axis)
}

/** Leaves all arrows to the platform's focus until the returned function is called, whoever wants them meanwhile. */
export const suspendArrowForwarding = (): (() => void) => {
  const change = (by: 1 | -1) => {
    suspensions += by
    update('horizontal')
    update('vertical')
  }
  change(1)
  return () => change(-1)
}

export const onArrowForwardingChange = (listener: () => void): void => void listeners.add(listener)
