import { readPictureTime } from '@integration'
import type { LoadOptions } from '../commands'
import type { PlayerEvent } from '../events'
import type { EngineProgress } from '../PlayerEngine'

/** A stream without a wall clock counts from 1970 or gives a negative time. */
const EARLIEST_CLOCK_MS = Date.UTC(2000, 0)
/** A growing stream reports its duration in steps of this size. */
const DURATION_STEP_SECONDS = 1

const toSeconds = (value: number): number => (Number.isFinite(value) && value > 0 ? value : 0)

/** Position, duration and buffer of one load. */
export class Timeline {
  position = 0
  duration = 0
  private progress: EngineProgress | undefined
  /** The wall clock at position 0. Some engines tell the time only until the broadcast has ended. */
  private clockOriginMs: number | undefined
  private reportedDuration: number | undefined
  private reportedRanges = ''

  constructor(
    private readonly load: Pick<LoadOptions, 'assetType' | 'isChannel'>,
    private readonly emit: (event: PlayerEvent) => void,
  ) {}

  get isChannel(): boolean {
    return this.load.isChannel === true
  }

  /** While nothing runs the position stands: an engine may still report the one from before a seek. */
  update(progress: EngineProgress, isRunning = true): void {
    const { position, clockMs = 0 } = progress
    this.progress = progress
    if (isRunning) this.position = toSeconds(position)
    if (clockMs > EARLIEST_CLOCK_MS) {
      this.clockOriginMs = clockMs - position * 1000
      if (this.isChannel && isRunning) readPictureTime(clockMs)
    }
    this.duration = toSeconds(progress.duration)
    const { duration, reportedDuration } = this
    if (reportedDuration !== undefined && Math.abs(duration - reportedDuration) < DURATION_STEP_SECONDS) return
    this.reportedDuration = duration
    this.emit({ type: 'durationChanged', duration })
  }

  /** Moves to the nearest position that can be played, and returns it. */
  moveTo(position: number): number {
    this.position = Math.min(toSeconds(position), this.duration)
    return this.position
  }

  report(): void {
    if (!this.progress) return
    const { position, clockOriginMs } = this
    const { buffered } = this.progress
    const isFilm = this.load.assetType === 'media' && !this.isChannel
    this.emit({
      type: 'timeUpdate',
      position,
      bufferPosition: buffered.find(({ start, end }) => start <= position && position <= end)?.end ?? position,
      ...(!isFilm && clockOriginMs && { currentProgramTime: Math.round(clockOriginMs + position * 1000) }),
    })

    const ranges = buffered.map(({ start, end }) => `${Math.round(start)}-${Math.round(end)}`).join()
    if (ranges === this.reportedRanges) return
    this.reportedRanges = ranges
    this.emit({ type: 'loadedTimeRanges', timeRanges: buffered })
  }
}
