import { actionBound, observable, observableRef } from 'mobx'
import { stores } from '../../container'
import { isPriced, type NormalizedPpv } from '../assets/offers'

/** An offer to rent a media file. */
export class Ppv {
  @observableRef accessor data: NormalizedPpv
  @observable accessor mediaFileId: number

  constructor(data: NormalizedPpv, mediaFileId: number) {
    this.data = data
    this.mediaFileId = mediaFileId
  }

  /** Not while the service hasn't told the price. */
  get isForSale() {
    return isPriced(this.data.price)
  }

  get transactionStore() {
    return stores.transactionStore
  }

  /** Answers "ENTER_PIN" when the purchase PIN is needed first. */
  @actionBound
  rent() {
    return this.transactionStore.transactionRent({ ppv: this.data, mediaFileId: this.mediaFileId })
  }
}

export const createPpvEntity = (data: NormalizedPpv, mediaFileId: number) => new Ppv(data, mediaFileId)
