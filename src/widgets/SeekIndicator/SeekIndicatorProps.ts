import type { SeekDirection } from './SeekDirection'

export interface SeekInformation {
  direction: SeekDirection
  /** Milliseconds, for the label. */
  position: number
  /** Percent of the bar. */
  progress: number
  isScrubing: boolean
  FFEnabled: boolean
  /** Phones and tablets only. */
  isDisabledFFPopupVisible?: boolean
}

export interface SeekIndicatorProps {
  seekInformation: SeekInformation
  /** Undefined before the bar's first layout. */
  progressBarWidth: number | undefined
  /** Phones and tablets only: the label must clear the live marker. */
  isLive?: boolean
  /** Television only: half the bar's thickness. */
  height?: number
}
