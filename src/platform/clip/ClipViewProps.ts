export interface ClipViewProps {
  /** An imported video file. */
  source: number
  /** The clip has played to its end, or has failed. */
  onEnd: () => void
}
