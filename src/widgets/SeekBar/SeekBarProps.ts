import type { StyleProp, ViewStyle } from 'react-native'
import type { Theme } from '@/ui/theme/Theme'

interface SeekBarLook {
  theme: Theme
  style?: StyleProp<ViewStyle>
}

/** Milliseconds. */
export interface SeekBarPositions {
  playerProgress: number
  /** What the whole bar stands for. */
  playerDuration: number
  playerProgressBuffer: number
  /** Percent of the bar up to the live edge. */
  liveProgress?: number | undefined
}

/** Wall-clock times. */
export interface ProgramTimes {
  startDate: number
  endDate: number
  currentProgramTime: number
}

export type SeekBarProps = SeekBarLook & SeekBarPositions
export type SeekBarLiveProps = SeekBarLook & ProgramTimes
