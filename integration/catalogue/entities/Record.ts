import { observableRef } from 'mobx'
import { RevudaRecordingType } from '../../../service-client/types/recordings'
import type { NormalizedRecord } from '../assets/recordings'
import type { Bookmark } from './AssetState'

/** The recording of one programme. Importing it hides TypeScript's `Record<K, V>`: give it an alias where both are needed. */
export class Record {
  @observableRef accessor data: NormalizedRecord
  @observableRef accessor bookmark: Bookmark | undefined

  constructor(data: NormalizedRecord) {
    this.data = data
  }

  /** It was made as part of a series recording. */
  get isSeriesRecord() {
    return this.data.type === RevudaRecordingType.series
  }

  get isSingleRecord() {
    return this.data.type === RevudaRecordingType.single
  }
}
