import { action, observableRef, runInAction } from 'mobx'
import { Subject } from 'rxjs'
import { EPG_DAY_LIFE_MS } from '../../catalogue/caches/epgCache'
import type { Program } from '../../catalogue/entities/Program'
import { Age } from '../../foundation/loads/Age'
import { maskSecrets } from '../../foundation/privacy/mask'
import { startOfDay } from '../../foundation/utils/time'
import type { EpgRequest } from '../liveTv/EpgRequest'
import { backgroundDownloadEpg } from '../liveTv/getEpgDataV2'
import { fireCancelSignal } from './cancelSignal'
import { type GuideRange, loadChannelDay } from './loadChannelDay'

/** The store that shows the selected channel. */
interface Owner extends GuideRange {
  currentTvChannelId: number | undefined
  programs: Program[]
}

interface LoadSteps {
  /** Completes the programmes before they show. */
  enrich?(programs: Program[]): Promise<unknown>
  /** Runs in the action that stores them. */
  onStored?(): void
}

/** A mosaic programme belongs to the channel in whose place it is shown. */
const channelIdOf = ({ data }: Program) => (data.permanentProgram ?? data).linearAssetId

/** Loads one channel's programmes day by day into its owner's `programs`. Days are local midnights. */
export class ChannelDays {
  @observableRef accessor loaded: readonly number[] = []
  /** A day outside the guide stays here, so that it is not asked for again. */
  @observableRef accessor loading: readonly number[] = []
  /** Shared by all requests of the current selection. */
  cancelSignal = new Subject<void>()

  readonly #owner: Owner
  readonly #age = new Age(EPG_DAY_LIFE_MS)

  constructor(owner: Owner) {
    this.#owner = owner
  }

  has(day: number) {
    return this.loaded.includes(day) || this.loading.includes(day)
  }

  /** The operator may have corrected them since the selection. */
  get areOver() {
    return this.#age.isOver
  }

  /** The given day, or an earlier one where loading it would leave a hole after the loaded days. */
  withoutHole(day: number) {
    return this.loaded.length ? Math.min(day, startOfDay(Math.max(...this.loaded), 1)) : day
  }

  /** Cancels all requests. The next day that loads replaces the programmes. */
  @action reset() {
    fireCancelSignal(this.cancelSignal)
    this.cancelSignal = new Subject()
    this.#age.begin()
    this.loaded = []
    this.loading = []
  }

  /** Resolves with whether the service answered. A failure is logged, and the day can be asked for again. */
  async load(request: EpgRequest, { enrich, onStored }: LoadSteps) {
    const day = request.startTime
    if (this.has(day)) return false
    const signal = this.cancelSignal
    const isCancelled = () => signal !== this.cancelSignal
    runInAction(() => {
      this.loading = [...this.loading, day]
    })
    try {
      const programs = await loadChannelDay(request, this.#owner, signal)
      if (!programs || isCancelled()) return false
      await enrich?.(programs)
      if (isCancelled()) return false
      if (programs[0] && channelIdOf(programs[0]) === this.#owner.currentTvChannelId)
        runInAction(() => {
          this.#store(day, programs)
          onStored?.()
        })
      return true
    } catch (error) {
      console.warn(maskSecrets(error))
      if (!isCancelled()) runInAction(() => this.#stopLoading(day))
      return false
    }
  }

  /** Fills the day cache until the selection changes. */
  downloadInBackground(requests: readonly EpgRequest[], concurrency: number) {
    backgroundDownloadEpg(requests, this.cancelSignal, concurrency).subscribe({
      error: error => console.warn(maskSecrets(error)),
    })
  }

  #store(day: number, programs: Program[]) {
    const known = this.loaded.length ? this.#owner.programs : []
    const knownIds = new Set(known.map(({ id }) => id))
    const added = programs.filter(({ id }) => !knownIds.has(id))
    this.#owner.programs = day <= Math.min(...this.loaded) ? [...added, ...known] : [...known, ...added]
    this.loaded = [...this.loaded, day]
    this.#stopLoading(day)
  }

  #stopLoading(day: number) {
    this.loading = this.loading.filter(other => other !== day)
  }
}
