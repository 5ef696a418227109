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
  isChannel = false
  private progress: EngineProgress | undefined
  private reportedDuration: number | undefined
  private reportedRanges = ''

  constructor(
    private readonly assetType: LoadOptions['assetType'],
    private readonly emit: (event: PlayerEvent) => void,
  ) {}

  update(progress: EngineProgress): void {
    this.progress = progress
    this.position = toSeconds(progress.position)
    this.duration = toSeconds(progress.duration)
    this.isChannel = this.assetType === 'media' && progress.isLive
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
    const { position } = this
    const { buffered, clockMs = 0 } = this.progress
    const isFilm = this.assetType === 'media' && !this.isChannel
    this.emit({
      type: 'timeUpdate',
      position,
      bufferPosition: buffered.find(({ start, end }) => start <= position && position <= end)?.end ?? position,
      ...(!isFilm && clockMs > EARLIEST_CLOCK_MS && { currentProgramTime: Math.round(clockMs) }),
    })

    const ranges = buffered.map(({ start, end }) => `${Math.round(start)}-${Math.round(end)}`).join()
    if (ranges === this.reportedRanges) return
    this.reportedRanges = ranges
    this.emit({ type: 'loadedTimeRanges', timeRanges: buffered })
  }
}
