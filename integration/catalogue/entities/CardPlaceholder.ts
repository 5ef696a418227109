import { observableRef } from 'mobx'
import type { RevudaAssetType } from '../../../service-client/types/assets'

export interface CardPlaceholderData {
  assetType: `${RevudaAssetType}`
  assetId: number
  isRecordProgram?: boolean
}

/** Stands in a rail for an entity whose page was evicted. */
export class CardPlaceholder {
  @observableRef accessor data: CardPlaceholderData

  constructor(data: CardPlaceholderData) {
    this.data = data
  }

  get id() {
    return this.data.assetId
  }

  get isProgramRecord() {
    return Boolean(this.data.isRecordProgram)
  }
}
