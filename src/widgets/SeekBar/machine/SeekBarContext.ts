/** Written in place and shared by all snapshots of one running machine. */
export interface SeekBarContext {
  /** The scrub's target: milliseconds from the start of the programme or asset. */
  seekPosition: number
  /** When the previous key step came; 0 after a first step, or once the key was released: quick presses aren't a held key. */
  seekPressTime: number
  /** The last key step, or the finger, was stopped by the live edge, which has moved on by the time the scrub ends. */
  hasReachedLiveEdge?: boolean
  seekFFEnabled: boolean
  isDisabledFFPopupVisible: boolean
}
