import type { LayoutChangeEvent } from 'react-native'
import type { FocusLayer } from '../FocusLayer'
import type { FocusDirection } from '../port/FocusPort'
import type { Rect } from './spatialSearch'

export interface FocusTargetHandlers {
  onFocus(): void
  onBlur(): void
  onPress(): void
  onLayout?(event: LayoutChangeEvent): void
}

/** An element of the page that can hold the remote control's focus. */
export interface FocusTarget {
  readonly element: HTMLElement
  readonly tag: number
  readonly layer: FocusLayer | undefined
  /** The enclosing modal dialog, if any. */
  readonly dialog: Element | null
  readonly handlers: FocusTargetHandlers
  isEnabled: boolean
  next: Partial<Record<FocusDirection, number>>
  /** Window coordinates at the last measurement. */
  rect: Rect
  hasBeenLaidOut: boolean
  isVisible: boolean
  /** The scrolling element around it, where there is one. */
  scroller: HTMLElement | undefined
}

export const NOWHERE: Rect = { left: 0, top: 0, right: 0, bottom: 0 }
