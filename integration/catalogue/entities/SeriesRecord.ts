import { observable } from 'mobx'
import type { NormalizedSeriesRecord } from '../assets/recordings'

/** The order to record a series. */
export class SeriesRecord {
  @observable accessor data: NormalizedSeriesRecord

  constructor(data: NormalizedSeriesRecord) {
    this.data = data
  }
}
