import { stores } from '../../container'
import { LazyObservable } from './LazyObservable'
import type { Linear } from './Linear'

/** Times are milliseconds since 1970. */
export interface ProgramPlaceholderData {
  id: number
  startDate: number
  endDate: number
  linearAssetId: number
}

interface ProgramPlaceholderState {
  hasFailed: boolean
}

/** A cell of the guide whose programmes have not loaded yet. */
export class ProgramPlaceholder extends LazyObservable<ProgramPlaceholderState> {
  private currentData: ProgramPlaceholderData

  constructor(data: ProgramPlaceholderData) {
    super()
    this.currentData = data
  }

  get data() {
    this.reportObserved('data')
    return this.currentData
  }

  set data(data) {
    this.currentData = data
    this.reportChanged('data')
  }

  get id() {
    return this.data.id
  }

  /** The last load of its programmes. The next one follows by itself while the cell is on the screen. */
  get hasFailed() {
    return this.read('hasFailed') ?? false
  }

  set hasFailed(hasFailed) {
    this.write('hasFailed', hasFailed)
  }

  get linear(): Linear | undefined {
    return stores.linearRepository.getLinearById(this.data.linearAssetId)
  }
}
